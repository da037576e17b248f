from places import *

SCENES = {}
scene = collect(SCENES, samples=40)


# Poses of the sports that the kit has none for
FLY = dict(
    lh=(0.16, 0.62, 2.02),
    rh=(-0.16, 0.62, 2.02),
    le=(0.24, 0.32, 1.76),
    re=(-0.24, 0.32, 1.76),
    lk=(0.1, -0.06, 0.52),
    rk=(-0.1, -0.06, 0.52),
    lf=(0.08, -0.2, 0.1),
    rf=(-0.08, -0.2, 0.1),
)
CRAWL = dict(
    lh=(0.2, -0.12, 0.92),
    rh=(-0.16, 0.3, 2.08),
    le=(0.28, -0.05, 1.15),
    re=(-0.3, 0.38, 1.72),
    lk=(0.1, 0.05, 0.52),
    rk=(-0.1, -0.05, 0.52),
    lf=(0.08, 0, 0.08),
    rf=(-0.08, -0.15, 0.1),
)
LIFT = dict(
    lh=(0.5, 0.12, 1.98),
    rh=(-0.5, 0.12, 1.98),
    le=(0.42, 0.06, 1.66),
    re=(-0.42, 0.06, 1.66),
    lk=(0.2, 0.12, 0.5),
    rk=(-0.2, 0.12, 0.5),
    lf=(0.24, 0, 0.06),
    rf=(-0.24, 0, 0.06),
)
BALANCE = dict(
    lh=(0.78, 0, 1.5),
    rh=(-0.78, 0, 1.5),
    le=(0.5, 0, 1.46),
    re=(-0.5, 0, 1.46),
    lk=(0.04, 0.02, 0.5),
    rk=(-0.06, -0.42, 0.86),
    lf=(0.03, 0.02, 0.06),
    rf=(-0.06, -0.86, 1.02),
    lean=0.14,
)
DUNK = dict(
    lh=(0.35, 0.1, 1.3),
    rh=(-0.12, 0.3, 2.24),
    le=(0.36, 0.05, 1.2),
    re=(-0.24, 0.16, 1.82),
    lk=(0.14, 0.34, 0.72),
    rk=(-0.12, 0.08, 0.52),
    lf=(0.14, 0.02, 0.42),
    rf=(-0.14, -0.2, 0.14),
    lean=0.04,
)
RIDE = dict(
    lh=(0.13, 0.38, 1.08),
    rh=(-0.13, 0.38, 1.08),
    le=(0.25, 0.1, 1.08),
    re=(-0.25, 0.1, 1.08),
    lk=(0.34, 0.3, 0.72),
    rk=(-0.34, 0.3, 0.72),
    lf=(0.36, 0.12, 0.34),
    rf=(-0.36, 0.12, 0.34),
    lean=0.05,
)


def racket(at, turn, color=INK, size=1.0):
    ring(at, 0.115 * size, 0.014 * size, color, turn, (1, 1.2, 1))
    ball(at, 0.112 * size, mat('#2A2A2A', 0.5), (1, 1.2, 0.05), turn)


def padel_court(floor='#1F66A8'):
    rect(-5, -10, 10, 20, 0.01, mat(floor, 0.75, vary=(20, 0.1)))
    rect(-9, -14, 18, 28, 0.005, mat('#26333C', 0.85))
    lines(
        [(-5, -6.95, 5, -6.95), (-5, 6.95, 5, 6.95), (0, -6.95, 0, 6.95)],
        0.06,
        0.015,
        mat('#F5F5F5', 0.7),
    )
    net(0, 0, 10, 0.9)
    steel, glass = mat(INK, 0.4, 0.5), mat('#CFE6EA', 0.02, alpha=0.1)
    for y in (-10, 10):
        for i in range(6):
            tube((-5 + 2 * i, y, 0), (-5 + 2 * i, y, 4), 0.04, steel)
        tube((-5, y, 4), (5, y, 4), 0.04, steel)
        tube((-5, y, 3), (5, y, 3), 0.03, steel)
        put(mesh_of([(-5, y, 0), (5, y, 0), (5, y, 3), (-5, y, 3)], [(0, 1, 2, 3)]), glass)
    for x in (-5, 5):
        for i in range(11):
            tube(
                (x, -10 + 2 * i, 0), (x, -10 + 2 * i, 4 if i in (0, 1, 9, 10) else 3), 0.035, steel
            )
        tube((x, -10, 3), (x, 10, 3), 0.03, steel)


@scene()
def padel():
    egypt_air(10, -100)
    ground(mat('#CFAE7D', 0.95, vary=(0.05, 0.25)))
    padel_court()
    person((1.5, -4.2, 0), -12, 'hit', YELLOW, INK, '#B07A52')
    racket((0.72, -3.7, 1.14), (70, 20, 30))
    person((-2.2, -5.4, 0), 12, 'stand', '#F4F4F4', '#2A3A4A', '#7A4B30', long_hair=True)
    person((-1.7, 5.2, 0), 170, 'guard', '#262626', '#F4F4F4', '#D6A27C')
    person((2.4, 4.4, 0), 190, 'hit', '#F4F4F4', INK, '#8C5A3C')
    ball((0.1, -2.2, 1.75), 0.045, mat(YELLOW, 0.7, glow=0.4))
    for x, y, h in (
        (-9, 14, 7),
        (-12, 9, 8),
        (9, 15, 8),
        (13, 11, 7),
        (4, 18, 9),
        (-3, 19, 7),
        (17, 17, 8),
    ):
        palm(x, y, h)
    for i in range(9):
        tree(-34 + i * 8, 32 + random.uniform(-3, 3), 7)
    camera((3.9, -9.3, 1.75), (-0.4, 0, 1.25), 24)


@scene()
def padel_night():
    dusk(0.9)
    ground(mat('#8C7A5E', 0.95))
    padel_court('#1B6FBF')
    for x in (-5.4, 5.4):
        for y in (-6, 6):
            tube((x, y, 0), (x, y, 6.5), 0.06, INK)
            box((x * 0.92, y, 6.5), (0.9, 0.5, 0.12), mat('#FFF3D6', glow=14), r=0.02)
            lamp((x * 0.92, y, 6.4), (0, y * 0.6, 0), 1500, 1.2, '#FFF1D8')
    person((-2, -4.2, 0), 10, 'serve', YELLOW, INK, '#8C5A3C')
    racket((-2.4, -4.3, 1.9), (80, 10, 30))
    person((2, -5, 0), -10, 'guard', '#F4F4F4', INK, '#C99470', long_hair=True)
    person((-1.5, 5, 0), 175, 'hit', '#2D5E9E', INK, '#5A3825')
    person((2, 5.6, 0), 190, 'guard', '#2D5E9E', INK)
    ball((-1.6, -3.5, 2.55), 0.045, mat(YELLOW, 0.7, glow=1))
    for x, y, h in ((-9, 14, 7), (-12, 9, 8), (9, 15, 8), (13, 11, 7), (3, 17, 9)):
        palm(x, y, h)
    camera((-3.6, -9.7, 1.9), (0.5, 0, 1.35), 24)


@scene()
def tennis():
    kenya_air(28, -120, -0.8)
    ground(mat('#6F8A43', 0.95, vary=(0.05, 0.3)))
    rect(-9, -18, 18, 36, 0.005, mat('#B5573A', 0.95, vary=(0.4, 0.14)))
    white = mat('#F7F2EA', 0.8)
    lines(
        [
            (-5.5, -11.9, -5.5, 11.9),
            (5.5, -11.9, 5.5, 11.9),
            (-4.1, -11.9, -4.1, 11.9),
            (4.1, -11.9, 4.1, 11.9),
            (-5.5, -11.9, 5.5, -11.9),
            (-5.5, 11.9, 5.5, 11.9),
            (-4.1, -6.4, 4.1, -6.4),
            (-4.1, 6.4, 4.1, 6.4),
            (0, -6.4, 0, 6.4),
        ],
        0.06,
        0.012,
        white,
    )
    net(0, 0, 12, 1)
    person((-1.6, -12.2, 0), 8, 'serve', '#F7F7F7', YELLOW, '#6B4228')
    racket((-2.05, -12.4, 1.95), (80, 20, 20), YELLOW, 1.2)
    ball((-1.25, -11.6, 2.75), 0.05, mat('#DFFF4F', 0.7, glow=0.3))
    person((1.8, 12, 0), 180, 'guard', '#23415E', '#F7F7F7', '#D6A27C', long_hair=True)
    for i in range(26):
        tree(-13 + i * 1.05, 18.6, 1.6, 'hedge')
    for i in range(10):
        tree(-40 + i * 9, 30 + random.uniform(-4, 4), random.uniform(7, 11))
    tree(-14, 8, 8, 'acacia')
    tree(15, 14, 9, 'acacia')
    ridge(220, 55, 1.3, '#5C7F4A', seed=3)
    camera((0.6, -17.2, 1.5), (-0.5, 0, 1.9), 27)


@scene()
def squash():
    backdrop('#BFC5C9', '#FFFFFF', 0.25)
    wall, red = mat('#F3F1EC', 0.55), mat('#D8342C', 0.6)
    box((0, 0, -0.2), (9, 24, 0.2), mat('#C99A62', 0.35, vary=(0.8, 0.2)), r=0)
    for i in range(30):
        rect(-3.2 + i * 0.213, -9, 0.008, 14, 0.002, mat('#8E6638', 0.5))
    box((0, 5, 0), (6.4, 0.2, 5.6), wall, r=0)
    for x in (-3.3, 3.3):
        box((x, 0, 0), (0.2, 10, 5.6), wall, r=0)
    lines([(-3.2, 4.88, 3.2, 4.88)], 0.02, 0.003, red)
    for z in (0.48, 1.78, 4.57):
        box((0, 4.89, z), (6.4, 0.02, 0.05), red, r=0)
    lines(
        [
            (-3.2, -0.1, 3.2, -0.1),
            (0, -4.8, 0, -0.1),
            (-1.6, -1.7, -1.6, -0.1),
            (1.6, -1.7, 1.6, -0.1),
            (-3.2, -1.7, -1.6, -1.7),
            (1.6, -1.7, 3.2, -1.7),
        ],
        0.05,
        0.004,
        red,
    )
    emblem((0, 4.87, 3.2), 1.1, mat(YELLOW, 0.5), 0.02)
    person((-0.9, -0.3, 0), -10, 'hit', YELLOW, INK, '#A9714B')
    racket((-1.55, 0.15, 1.16), (70, 10, 20))
    person((1.1, -1.1, 0), 5, 'run', '#F4F4F4', '#28384A', '#7A4B30')
    ball((-0.1, 1.8, 1.3), 0.035, '#151515')
    for y in (-2.5, 1.5):
        box((0, y, 5.5), (4.4, 0.5, 0.05), mat('#FFFFFF', glow=6), r=0)
        lamp((0, y, 5.4), (0, y, 0), 230, 3.5)
    camera((1.7, -5.2, 1.9), (-0.25, 2, 1.45), 26)


def goal(x, y, turn=0, width=7.3, height=2.4):
    c, s = math.cos(math.radians(turn)), math.sin(math.radians(turn))
    at = lambda a, b, h: (x + a * c - b * s, y + a * s + b * c, h)
    white, cord = mat('#FFFFFF', 0.4), mat('#E8E8E8', 0.8)
    w = width / 2
    for a in (-w, w):
        tube(at(a, 0, 0), at(a, 0, height), 0.06, white)
    tube(at(-w, 0, height), at(w, 0, height), 0.06, white)
    for i in range(int(width / 0.3) + 1):
        a = -w + i * 0.3
        tube(at(a, 0, height), at(a, 1, height * 0.95), 0.008, cord, segments=4)
        tube(at(a, 1, height * 0.95), at(a, 2, 0), 0.008, cord, segments=4)
    for i in range(9):
        t = i / 8
        tube(
            at(-w, 1 + t, height * 0.95 * (1 - t)),
            at(w, 1 + t, height * 0.95 * (1 - t)),
            0.008,
            cord,
            segments=4,
        )


@scene()
def football_night():
    dusk(0.75, '#F58B54', '#5B6596', '#10182F')
    ground(mat('#4E7432', 0.95))
    lawn(-34, -45, 68, 100, stripes=14)
    white = mat('#F5F5F5', 0.8)
    lines(
        [
            (-30, 40, 30, 40),
            (-20, 24, 20, 24),
            (-20, 24, -20, 40),
            (20, 24, 20, 40),
            (-9, 34.5, 9, 34.5),
            (-9, 34.5, -9, 40),
            (9, 34.5, 9, 40),
            (-30, -40, -30, 40),
            (30, -40, 30, 40),
        ],
        0.12,
        0.012,
        white,
    )
    goal(0, 40)
    grass(-7, -1, 14, 12, 130000, 0.05, '#5E9139')
    for x, y in ((-17, 46), (21, 46), (-38, 12), (38, 12)):
        floodlight(x, y, 17, (0, 16, 0), 14000)
    lamp((0, -18, 16), (0, 12, 0), 7000, 6, '#FFF0D8')
    for i in range(13):
        tree(-60 + i * 10, 62 + random.uniform(-3, 3), random.uniform(8, 12))
    person((1.4, 5.2, 0), -20, 'kick', YELLOW, INK, '#8C5A3C')
    ball((0.4, 6.3, 0.35), 0.13, '#FFFFFF')
    person((-4.5, 13, 0), 60, 'run', YELLOW, INK, '#5A3825')
    person((4.6, 12, 0), 230, 'run', '#F4F4F4', '#26456B', '#C99470')
    person((-1.5, 20, 0), 180, 'guard', '#F4F4F4', '#26456B')
    person((0, 38.5, 0), 180, 'cheer', '#E8552E', INK, '#B07A52')
    camera((-1.3, 0, 0.75), (0.9, 8, 1.75), 28, (1.4, 5.2, 1), 2.5)


def plates(x, y, z, r, turn, m):
    c, s = math.cos(math.radians(turn)), math.sin(math.radians(turn))
    for i, side in enumerate((-1, 1)):
        for j in range(2):
            a = side * (r * 4.2 + j * 0.07)
            tube(
                (x + a * c - 0.03 * c, y + a * s - 0.03 * s, z),
                (x + a * c + 0.03 * c, y + a * s + 0.03 * s, z),
                r * (1 - 0.15 * j),
                m,
                segments=32,
            )


@scene(samples=48)
def gym():
    backdrop('#20242A', '#3A4048', 0.35)
    box((0, 2, -0.2), (16, 18, 0.2), mat('#2A2B2D', 0.45, vary=(3, 0.2)), r=0)
    box((0, 8, 0), (16, 0.2, 4.4), mat('#232427', 0.7), r=0)
    box((-7, 2, 0), (0.2, 16, 4.4), mat('#2C2D30', 0.7), r=0)
    box((0, 2, 4.4), (16, 18, 0.1), mat('#161719', 0.8), r=0)
    box((0, 7.86, 3.4), (12.5, 0.03, 0.06), mat(YELLOW, glow=9), r=0)
    for i in range(4):
        box((-5 + i * 3.4, 1.5, 4.3), (0.1, 11, 0.05), mat('#FFF1D0', glow=10), r=0)
        lamp((-5 + i * 3.4, 1.5, 4.25), (-5 + i * 3.4, 1.5, 0), 260, 2.8, '#FFF0D6')
    emblem((3.3, 7.84, 2.1), 1.5, mat(YELLOW, 0.5, glow=1.2), 0.05)
    steel, rubber = mat('#9AA0A6', 0.25, 1), mat('#141414', 0.5)
    # racks of dumbbells
    for row, z in enumerate((0.45, 0.95, 1.45)):
        box((-2.6, 7.2, z), (5.2, 0.45, 0.06), mat('#37393D', 0.4, 0.6), r=0.01)
        for i in range(11):
            x = -4.9 + i * 0.46
            tube((x, 6.98, z + 0.15), (x, 7.42, z + 0.15), 0.025, steel)
            for y in (7.0, 7.4):
                tube(
                    (x, y - 0.06, z + 0.15),
                    (x, y + 0.06, z + 0.15),
                    0.1 - row * 0.012,
                    mat(YELLOW, 0.5) if i % 4 == 0 else rubber,
                    segments=8,
                )
    # squat rack and lifter
    for x in (-0.75, 0.75):
        for y in (3.4, 4.6):
            box((x, y, 0), (0.09, 0.09, 2.6), mat(YELLOW, 0.4), r=0.01)
        box((x, 4, 2.5), (0.09, 1.3, 0.09), mat(YELLOW, 0.4), r=0.01)
    box((0, 4.6, 2.5), (1.6, 0.09, 0.09), mat(YELLOW, 0.4), r=0.01)
    person((0, 2.2, 0), 175, LIFT, '#F4F4F4', INK, '#8C5A3C')
    tube((-1.15, 2.09, 2.03), (1.15, 2.09, 2.03), 0.018, steel)
    for x in (-0.98, 0.98):
        for j in range(2):
            tube(
                (x + j * 0.08 * (1 if x > 0 else -1) - 0.03, 2.09, 2.03),
                (x + j * 0.08 * (1 if x > 0 else -1) + 0.03, 2.09, 2.03),
                0.23 - j * 0.05,
                rubber if j else mat(YELLOW, 0.5),
                segments=40,
            )
    # treadmills
    for i in range(2):
        x = 3.4 + i * 1.6
        box((x, 4.6, 0), (0.8, 1.8, 0.18), rubber, r=0.04)
        box((x, 4.5, 0.18), (0.55, 1.5, 0.02), mat('#3C3E42', 0.8), r=0.01)
        for a in (-0.36, 0.36):
            tube((x + a, 5.4, 0.1), (x + a, 5.6, 1.25), 0.035, steel)
        box((x, 5.6, 1.2), (0.8, 0.12, 0.35), rubber, (-25, 0, 0), 0.03)
        box((x, 5.53, 1.27), (0.5, 0.02, 0.2), mat('#5AC8E8', glow=1.5), (-25, 0, 0), 0.01)
    person((3.4, 4.4, 0.2), 0, 'run', '#2F6F8F', INK, '#D6A27C', long_hair=True)
    # bench and balls
    box((-3.6, 3.2, 0.38), (0.34, 1.3, 0.1), rubber, r=0.04)
    for y in (2.75, 3.65):
        box((-3.6, y, 0), (0.5, 0.07, 0.4), steel, r=0.01)
    ball((-5.4, 5.2, 0.36), 0.36, mat(YELLOW, 0.5))
    ball((-5.7, 4.2, 0.28), 0.28, mat('#3A3C40', 0.5))
    lamp((-3, -3, 3), (0, 2.2, 1.2), 260, 2, '#FFE9C8')
    camera((-2, -2.2, 1.5), (0.55, 4, 1.5), 24)


@scene()
def athletics():
    egypt_air(9, -48, -0.1)
    ground(mat('#7E9A4C', 0.95, vary=(0.05, 0.3)))
    # a bend of eight lanes
    cx, cy, inner, lane = -38, 10, 36, 1.22
    track, white = mat('#B8472F', 0.9, vary=(6, 0.15), bump=(60, 0.4)), mat('#F7F2EA', 0.8)

    def arc(r, w, z, m, a0=-1.2, a1=1.6, n=90):
        v = []
        for i in range(n + 1):
            a = a0 + (a1 - a0) * i / n
            v += [
                (cx + r * math.cos(a), cy + r * math.sin(a), z),
                (cx + (r + w) * math.cos(a), cy + (r + w) * math.sin(a), z),
            ]
        put(mesh_of(v, [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(n)]), m)

    arc(inner - 0.3, lane * 8 + 0.6, 0.01, track)
    for i in range(9):
        arc(inner + i * lane, 0.06, 0.016, white)

    def runner(i, a, **look):
        r = inner + (i + 0.5) * lane
        person((cx + r * math.cos(a), cy + r * math.sin(a), 0), math.degrees(a), 'run', **look)

    runner(3, -0.36, shirt=YELLOW, skin='#4A2D1E')
    runner(5, -0.33, shirt='#F4F4F4', skin='#8C5A3C', shorts='#26456B')
    runner(1, -0.26, shirt='#D8452E', skin='#B07A52', long_hair=True)
    runner(6, -0.2, shirt='#2F6F8F', skin='#5A3825')
    for i in range(12):
        tree(-50 + i * 9, 56 + random.uniform(-4, 4), random.uniform(7, 11))
    for x, y in ((-30, 44), (12, 46)):
        floodlight(x, y, 16, (-20, 0, 0), 0)
    for i in range(6):
        palm(13 + random.uniform(-1, 1), 2 + i * 7, 7.5)
    camera((3.2, -9.2, 0.9), (0.2, 3, 1.25), 30, (1, -2, 1), 4)


@scene(samples=48)
def gymnastics():
    backdrop('#E9EDF0', '#FFFFFF', 0.45)
    box((0, 4, -0.2), (22, 20, 0.2), mat('#C9A06B', 0.35, vary=(0.5, 0.2)), r=0)
    box((0, 12, 0), (22, 0.2, 8), mat('#E8E5DD', 0.8), r=0)
    for i in range(6):
        box((-9 + i * 3.6, 11.86, 3.4), (2.9, 0.05, 3.4), mat('#CFE6F2', glow=1.1), r=0)
    rect(-6, -1, 12, 10, 0.012, mat('#2B5F8E', 0.8))
    rect(-5.2, -0.2, 10.4, 8.4, 0.016, mat('#3A78AE', 0.8))
    box((0, 3, 1.15), (5, 0.14, 0.16), mat('#D9B98A', 0.6), r=0.03)
    for x in (-1.8, 1.8):
        box((x, 3, 0), (0.12, 0.9, 0.1), mat('#5A5F66', 0.4, 0.6), r=0.01)
        tube((x, 3, 0), (x, 3, 1.2), 0.05, mat('#5A5F66', 0.4, 0.6))
    box((0, 3, 0.016), (6.4, 2.6, 0.22), mat(YELLOW, 0.8), r=0.06)
    person(
        (-0.3, 3, 1.31),
        90,
        BALANCE,
        '#C2304A',
        '#C2304A',
        '#D6A27C',
        long_hair=True,
        size=0.86,
        shoes='#D6A27C',
    )
    for x in (4.1, 4.7):
        tube((x, 6, 7), (x, 6, 3), 0.012, '#333333')
        ring((x, 6, 2.85), 0.13, 0.018, WOOD, (90, 0, 0))
    person((-3.8, 6.8, 0), 130, 'stand', YELLOW, INK, '#8C5A3C')
    for i in range(3):
        person(
            (-5 + i * 0.7, 8.6, 0),
            150,
            'stand',
            ('#2F6F8F', '#D8452E', '#F4F4F4')[i],
            INK,
            ('#5A3825', '#C99470', '#A9714B')[i],
            size=0.68,
            long_hair=i == 1,
        )
    lamp((-6, -4, 8), (0, 3, 1), 900, 5, '#FFF4E2')
    camera((0.9, -1.2, 1.5), (-0.2, 3.4, 2.05), 29)


@scene()
def swimming():
    sky(35, -100, 0.2, exposure=-1.1, clouds=0.8)
    ground(mat('#D9CFBE', 0.95))
    paving(-16, -8, 34, 40, color='#D2C8B5', step=1)
    pool(-10, -4, 20, 26, floor='#3DBFDD', deep='#0F7FB0')
    for i in range(5):
        x = -8 + i * 4
        for j in range(60):
            ball(
                (x, -3.8 + j * 0.43, 0.05),
                0.085,
                (mat(YELLOW, 0.4), mat('#F6F6F6', 0.4), mat('#D8342C', 0.4))[
                    0 if j < 10 or j > 50 else 1 + j % 2
                ],
                (1, 2.2, 1),
            )

    def swimmer(x, y, cap, skin):
        root = person((x, y, -0.02), 0, CRAWL, skin, INK, skin, cap, shoes=skin)
        root.rotation_euler = (math.radians(-88), 0, 0)
        root.location = (x, y, 0.02)
        for k in range(26):
            ball(
                (
                    x + random.gauss(0, 0.3),
                    y + random.uniform(-0.4, 1.9),
                    0.06 + abs(random.gauss(0, 0.07)),
                ),
                random.uniform(0.015, 0.05),
                '#FFFFFF',
            )

    swimmer(-2, 0.6, YELLOW, '#B07A52')
    swimmer(2, 2.6, '#F4F4F4', '#6B4228')
    swimmer(-6, 4.2, '#D8342C', '#D6A27C')
    swimmer(6, 5.2, '#2D5E9E', '#A9714B')
    for i in range(5):
        box((-8 + i * 4, 22.9, 0), (0.7, 0.7, 0.75), mat('#F3F1EC', 0.5), r=0.04)
    clubhouse(0, 34, 30, 8, floors=1, sign=False)
    for x, y, h in ((-14, 18, 8), (-15, 10, 7), (14, 16, 8), (15.5, 9, 7)):
        palm(x, y, h)
    camera((-0.5, -6.4, 2.7), (0, 4.5, 0.2), 26)


@scene(samples=48)
def basketball():
    backdrop('#1A1F2B', '#05070C', 0.4)
    box((0, 4, -0.2), (22, 24, 0.2), mat('#C98E52', 0.22, vary=(0.6, 0.2)), r=0)
    for i in range(70):
        rect(-11 + i * 0.32, -8, 0.01, 24, 0.002, mat('#8E6034', 0.4))
    rect(-2.45, 3.2, 4.9, 5.8, 0.004, mat('#D9A400', 0.3))
    white = mat('#FFFFFF', 0.4)
    lines(
        [
            (-2.45, 3.2, 2.45, 3.2),
            (-2.45, 3.2, -2.45, 9),
            (2.45, 3.2, 2.45, 9),
            (-7.5, 9, 7.5, 9),
            (-6.6, 6, -6.6, 9),
            (6.6, 6, 6.6, 9),
        ],
        0.05,
        0.008,
        white,
    )
    ring((0, 3.2, 0.0), 1.8, 0.025, white, scale=(1, 1, 0.3))
    box((0, 7.8, 2.9), (1.8, 0.05, 1.05), mat('#F4FAFC', 0.05, alpha=0.5), r=0.01)
    box((0, 7.75, 3.05), (0.6, 0.02, 0.03), white, r=0)
    tube((0, 7.9, 3.2), (0, 10, 3.6), 0.09, INK)
    tube((0, 10, 0), (0, 10, 3.7), 0.14, INK)
    ring((0, 7.3, 3.05), 0.23, 0.014, mat('#E8552E', 0.4))
    for i in range(14):
        a = i * math.pi / 7
        tube(
            (0.23 * math.cos(a), 7.3 + 0.23 * math.sin(a), 3.05),
            (0.13 * math.cos(a + 0.4), 7.3 + 0.13 * math.sin(a + 0.4), 2.62),
            0.006,
            white,
            segments=4,
        )
    person((0.1, 6.3, 0.78), 0, DUNK, YELLOW, INK, '#5A3825')
    ball((-0.03, 6.78, 3.18), 0.125, mat('#D8672A', 0.6, bump=(80, 0.3)))
    person((-2.3, 6.4, 0), 40, 'guard', '#F4F4F4', '#2D5E9E', '#A9714B')
    person((2.5, 5.6, 0), -40, 'run', '#F4F4F4', '#2D5E9E', '#7A4B30')
    for row in range(4):
        box((0, 12.5 + row * 0.9, 0), (20, 0.9, 0.5 + row * 0.5), mat('#22262E', 0.8), r=0.02)
        for i in range(17):
            if random.random() < 0.8:
                person(
                    (
                        -8.6 + i * 1.05 + random.uniform(-0.1, 0.1),
                        12.4 + row * 0.9,
                        0.05 + row * 0.5,
                    ),
                    180,
                    random.choice(('sit', 'cheer', 'sit')),
                    random.choice((YELLOW, '#F4F4F4', '#2D5E9E', '#8A8F98', '#C2304A')),
                    INK,
                    random.choice(('#5A3825', '#A9714B', '#D6A27C')),
                )
    for x in (-6, 0, 6):
        lamp((x, 1, 9), (x * 0.3, 5.5, 1), 1500, 1.6, '#FFF2DC', 'SPOT', 62)
    lamp((-8, 11, 7), (0, 6, 2), 2600, 2, '#7FB0FF')
    lamp((0, 4, 9), (0, 14, 1), 1800, 5, '#9FB8E8')
    lamp((4, -1, 5), (0, 6.3, 2), 900, 2.5, '#FFE9CF')
    camera((-1.5, 0.4, 0.95), (0.25, 6.8, 2.3), 27)


@scene(samples=48)
def martial_arts():
    backdrop('#F2E3C8', '#FFFFFF', 0.35)
    box((0, 3, -0.2), (16, 16, 0.2), mat('#8A5B34', 0.5), r=0)
    for i in range(5):
        for j in range(5):
            box(
                (-4 + i * 2, 0 + j * 1.6, 0),
                (1.97, 1.57, 0.05),
                mat('#D8342C' if 0 < i < 4 and 0 < j < 4 else YELLOW, 0.85),
                r=0.01,
            )
    box((0, 9.4, 0), (16, 0.2, 7), mat('#B98B58', 0.6, vary=(1, 0.2)), r=0)
    for i in range(9):
        box((-7.2 + i * 1.8, 9.26, 0), (0.1, 0.08, 7), mat('#4A3020', 0.6), r=0.01)
    for i in (1, 2, 5, 6):
        box((-6.3 + i * 1.8, 9.27, 1), (1.66, 0.03, 2.6), mat('#FFF1D8', glow=0.9), r=0)
    emblem((0, 9.22, 2.5), 1.7, mat(INK, 0.6), 0.05)
    gi = dict(shirt='#F7F5F0', shorts='#F7F5F0', legs='#F7F5F0')
    for x, y, face, pose, skin, hair in (
        (-1.05, 3.2, 85, 'kickhigh', '#A9714B', False),
        (1.1, 3.2, -90, 'guard', '#7A4B30', False),
    ):
        person((x, y, 0.05), face, pose, skin=skin, shoes=skin, **gi)
        ring(
            (x, y, 1.06 - (0.06 if pose == 'guard' else 0)),
            0.15,
            0.026,
            mat(INK, 0.8),
            scale=(1, 0.95, 1),
        )
    for i in range(5):
        person(
            (-3.9 + i * 0.75, 7.2, 0.05),
            165,
            'stand',
            skin=('#5A3825', '#D6A27C', '#A9714B', '#8C5A3C', '#C99470')[i],
            size=0.66,
            shoes='#A9714B',
            long_hair=i in (1, 4),
            **gi
        )
    lamp((-6, -3, 6), (0, 3, 1), 700, 3, '#FFE6BF')
    camera((0.5, -1.6, 1.35), (0, 4, 1.35), 29)


def horse(at, face=0, color='#7A4A2A', mane='#1E1510', rider=None):
    coat = mat(color, 0.45, sheen=0.3)
    legs = []
    for x, y, knee, foot in (
        (0.15, 0.52, (0.04, 0.34), (0, 0.1)),
        (-0.15, 0.56, (0.0, 0.0), (0, 0.0)),
        (0.16, -0.62, (0, -0.16), (0, -0.1)),
        (-0.16, -0.6, (0, -0.02), (0, -0.34)),
    ):
        hip, k, f = (x, y, 1.06), (x, y + knee[1], 0.56), (x, y + foot[1] + knee[1] * 0.4, 0.08)
        legs += [(hip, k, 0.135, 0.07), (k, f, 0.06, 0.045)]
    parts = [
        limbs(
            [
                ((0, -0.62, 1.2), (0, 0.5, 1.18), 0.29, 0.29),
                ((0, 0.5, 1.3), (0, 1.02, 1.86), 0.2, 0.125),
                ((0, 1.0, 1.9), (0, 1.4, 1.6), 0.125, 0.072),
                ((0.07, 0.96, 2.0), (0.08, 0.95, 2.12), 0.03, 0.015),
                ((-0.07, 0.96, 2.0), (-0.08, 0.95, 2.12), 0.03, 0.015),
            ]
            + legs,
            coat,
            0.026,
            5,
        ),
        limbs(
            [
                ((0, 0.42, 1.55), (0, 0.92, 2.04), 0.055, 0.045),
                ((0, -0.9, 1.34), (0, -1.18, 0.8), 0.06, 0.035),
            ],
            mat(mane, 0.7),
            0.02,
            3,
        ),
    ]
    if rider:
        parts.append(
            limbs(
                [((-0.2, -0.05, 1.44), (0.2, -0.05, 1.44), 0.1, 0.1)], mat('#2A1C14', 0.5), 0.02, 3
            )
        )
    root = bpy.data.objects.new('h', None)
    bpy.context.collection.objects.link(root)
    if rider:
        p = person((0, -0.08, 0.55), 0, RIDE, **rider)
        p.parent = root
    for part in parts:
        part.parent = root
    root.location, root.rotation_euler = at, (0, 0, math.radians(-face))
    return root


@scene()
def horse_riding():
    egypt_air(11, -55, -0.05)
    ground(mat('#C9A573', 0.95, vary=(0.4, 0.2), bump=(3, 0.5)))
    white = mat('#F7F2EA', 0.6)
    for i in range(15):
        x = -21 + i * 3
        box((x, 12, 0), (0.13, 0.13, 1.35), white)
        if i < 14:
            for z in (0.6, 1.1):
                box((x + 1.5, 12, z), (3, 0.05, 0.14), white, r=0.01)
    for x in (1.2, 4.6):
        box((x, 3.4, 0), (0.2, 0.5, 1.6), mat(YELLOW, 0.5))
    for i, z in enumerate((0.35, 0.65, 0.95)):
        for k in range(7):
            tube(
                (1.3 + k * 0.47, 3.4, z),
                (1.3 + (k + 1) * 0.47, 3.4, z),
                0.05,
                YELLOW if k % 2 else '#FFFFFF',
            )
    horse(
        (-1.4, 2.2, 0),
        80,
        rider=dict(
            shirt='#F4F4F4', shorts='#EDE4D0', legs='#EDE4D0', hair=INK, shoes=INK, skin='#C99470'
        ),
    )
    horse(
        (7.5, 9, 0),
        -70,
        '#D9CFC0',
        '#8A7D6C',
        rider=dict(shirt=YELLOW, shorts=INK, legs=INK, hair=INK, shoes=INK),
    )
    for x, y, h in ((-14, 17, 8), (-8, 20, 9), (13, 17, 8.5), (18, 20, 9), (4, 22, 8)):
        palm(x, y, h)
    for i in range(9):
        tree(-36 + i * 9, 30, random.uniform(6, 9))
    pyramid(-120, 380, 130)
    camera((-2, -5.4, 1.35), (0.6, 5, 1.75), 32, (-1.4, 2.2, 1), 3)


@scene()
def kids_football():
    kenya_air(26, -110, -0.8)
    ground(mat('#6F8A43', 0.95, vary=(0.05, 0.3)))
    lawn(-20, -10, 40, 40, stripes=10)
    grass(-6, -7, 12, 8, 70000, 0.05, '#6C9F3D')
    goal(2, 16, 0, 4, 1.8)
    for i in range(6):
        put(_cone(), mat(('#F0642E', YELLOW)[i % 2], 0.5), (-3.4 + i * 1.15, 1.2 + i * 0.75, 0))
    kids = (
        ('kick', YELLOW, '#5A3825', -1.1, -0.5, 20),
        ('run', YELLOW, '#A9714B', 1.3, 2.2, -30),
        ('run', '#2D7FA8', '#D6A27C', -2.8, 4.2, 60),
        ('cheer', '#2D7FA8', '#4A2D1E', 3.4, 5.5, 200),
    )
    for i, (pose, shirt, skin, x, y, face) in enumerate(kids):
        person((x, y, 0), face, pose, shirt, INK, skin, size=0.7, long_hair=i == 2)
    ball((-0.9, 0.35, 0.2), 0.11, '#FFFFFF')
    person((5.2, 8, 0), 200, 'stand', '#F4F4F4', INK, '#7A4B30')
    for i in range(12):
        tree(-50 + i * 9, 36 + random.uniform(-4, 4), random.uniform(7, 11))
    ridge(200, 50, 1.3, '#5C7F4A', seed=6)
    camera((0.6, -5.2, 0.95), (0, 5, 1.15), 30, (-1, 0, 0.8), 2.8)


def _cone():
    k, verts = 20, []
    for r, z in ((0.17, 0), (0.15, 0.03), (0.03, 0.32)):
        verts += [
            (r * math.cos(2 * math.pi * i / k), r * math.sin(2 * math.pi * i / k), z)
            for i in range(k)
        ]
    return mesh_of(
        verts,
        [
            (j * k + i, j * k + (i + 1) % k, (j + 1) * k + (i + 1) % k, (j + 1) * k + i)
            for j in range(2)
            for i in range(k)
        ],
    )


@scene()
def kids_swimming():
    sky(38, -70, 0.2, exposure=-1.15)
    ground(mat('#D9CFBE', 0.95))
    paving(-16, -8, 34, 30, color='#DDD3C0', step=1)
    pool(-8, -3, 16, 10, floor='#52CFE0', deep='#1C9CC0')
    for i, (x, y, skin, ringc) in enumerate(
        (
            (-2.1, 0.6, '#A9714B', YELLOW),
            (0.4, 1.9, '#5A3825', '#E8552E'),
            (2.7, 0.2, '#D6A27C', '#FFFFFF'),
            (-4.4, 2.8, '#8C5A3C', '#E8552E'),
        )
    ):
        person(
            (x, y, -0.78),
            150 + i * 25,
            'cheer' if i % 2 == 0 else 'stand',
            ('#2D7FA8', '#C2304A', '#F0A51B', '#3E8E5A')[i],
            INK,
            skin,
            (YELLOW, '#F4F4F4', '#E8552E', YELLOW)[i],
            size=0.72,
        )
        ring((x, y, 0.05), 0.34, 0.11, mat(ringc, 0.3, clear=0.5))
    person((-0.6, 7.6, 0), 180, 'stand', YELLOW, INK, '#B07A52', long_hair=True)
    ball((4.6, 2.2, 0.25), 0.27, mat('#E8552E', 0.3, clear=0.5))
    lawn(-60, 12, 120, 60)
    terrace_at = [(-7, 8.4), (-4, 8.6), (3, 8.5), (6, 8.6)]
    for x, y in terrace_at:
        lounger(x, y, 0, 0, random.choice((YELLOW, None)))
    parasol(-5.5, 9)
    parasol(4.5, 9)
    for i in range(9):
        tree(-34 + i * 8, 22, random.uniform(5, 8))
    for x, y, h in ((-12, 11, 7), (11, 11, 7.5), (13, 8, 6.5)):
        palm(x, y, h)
    camera((0.6, -5.2, 2.2), (0, 3.4, 0.45), 28)

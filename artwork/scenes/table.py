"""Food, and things that offers, points and news are about."""
from places import *

SCENES = {}
scene = collect(SCENES, samples=48)


def lathe(profile, m, at=(0, 0, 0), n=64, scale=1.0, turn=(0, 0, 0)):
    """A turned body: `profile` lists (radius, height) from the foot up and, if hollow, down inside."""
    verts = [
        (r * math.cos(2 * math.pi * i / n), r * math.sin(2 * math.pi * i / n), z)
        for r, z in profile
        for i in range(n)
    ]
    faces = [
        (j * n + i, j * n + (i + 1) % n, (j + 1) * n + (i + 1) % n, (j + 1) * n + i)
        for j in range(len(profile) - 1)
        for i in range(n)
    ]
    o = put(mesh_of(verts, faces), m, at, turn, scale, smooth=True)
    o.data.use_auto_smooth = True
    o.data.auto_smooth_angle = math.radians(40)
    return o


def plate(x, y, r=1.3, m='#F5F1E8', z=0):
    lathe(
        [
            (0, 0.03),
            (r * 0.62, 0.03),
            (r * 0.68, 0.05),
            (r, 0.16),
            (r * 1.01, 0.18),
            (r * 0.98, 0.2),
            (r * 0.7, 0.1),
            (r * 0.62, 0.08),
            (0, 0.08),
        ],
        mat(m, 0.25, clear=0.6),
        (x, y, z),
    )


def bowl(x, y, r=1.0, m='#2B2A28', z=0):
    lathe(
        [
            (0, 0.02),
            (r * 0.45, 0.02),
            (r * 0.5, 0.08),
            (r * 0.85, 0.36),
            (r, 0.7),
            (r * 0.97, 0.73),
            (r * 0.93, 0.7),
            (r * 0.78, 0.38),
            (r * 0.45, 0.14),
            (0, 0.12),
        ],
        mat(m, 0.35, clear=0.5),
        (x, y, z),
    )


def glass(x, y, drink, r=0.34, h=1.25, z=0, ice=True, straw=YELLOW):
    lathe(
        [(0, 0), (r * 0.8, 0), (r * 0.968, h * 0.84), (0, h * 0.84)],
        mat(drink, 0.06, clear=1),
        (x, y, z),
    )
    lathe([(r * 0.968, h * 0.84), (r, h)], mat('#F4FBFC', 0.02, alpha=0.2), (x, y, z))
    ring((x, y, z + h), r, 0.012, mat('#FFFFFF', 0.05))
    if ice:
        for i in range(3):
            box(
                (x + random.uniform(-0.13, 0.13), y + random.uniform(-0.13, 0.13), z + h * 0.78),
                (0.17, 0.17, 0.17),
                mat('#F2FCFF', 0.05, alpha=0.6),
                (random.uniform(0, 90), 30, 10),
                0.03,
            )
    if straw:
        tube((x - 0.08, y, z + 0.1), (x + 0.22, y - 0.05, z + h + 0.55), 0.026, straw)


def leaf(x, y, z, size, color='#4F8A34', turn=None):
    n, verts, faces = 8, [], []
    for i in range(n + 1):
        t = i / n
        w = math.sin(math.pi * t) ** 0.8 * 0.34
        z_ = 0.14 * math.sin(math.pi * t)
        verts += [(-w, t - 0.5, z_ + 0.1), (0, t - 0.5, z_), (w, t - 0.5, z_ + 0.1)]
        if i:
            a, b = 3 * (i - 1), 3 * i
            faces += [(a, a + 1, b + 1, b), (a + 1, a + 2, b + 2, b + 1)]
    put(
        mesh_of(verts, faces),
        mat(color, 0.45),
        (x, y, z),
        turn or (random.uniform(-25, 25), random.uniform(-25, 25), random.uniform(0, 360)),
        size,
        smooth=True,
    )


def tabletop(color='#2A211A', second='#1C1611', light='#FFEBCF', power=700):
    backdrop('#6A6055', '#B8AC9C', 0.5)
    ground(mat(color, 0.5, vary=(0.7, 0.3), second=second), 60)
    for i in range(14):
        rect(-14 + i * 2, -20, 0.03, 40, 0.002, mat('#0F0B08', 0.9))
    lamp((-4.5, 5, 5), (0, 0, 0), power * 2.2, 2.6, light)
    lamp((5, -3, 5), (0, 0, 0), power * 0.55, 4, '#DCE8FF')


@scene()
def dish_burger():
    tabletop()
    box((0, 0, 0), (3.4, 2.5, 0.16), mat('#9A6B3E', 0.55, vary=(2, 0.3)), r=0.08)
    z = 0.16
    bun = mat('#D08A3C', 0.45, vary=(2.5, 0.2), second='#B06A26')
    lathe([(0, 0), (0.82, 0), (0.9, 0.12), (0.86, 0.26), (0, 0.28)], bun, (-0.35, 0, z))
    for i in range(22):
        a = i * math.pi / 11
        leaf(
            -0.35 + 0.72 * math.cos(a),
            0.72 * math.sin(a),
            z + 0.33 + 0.03 * (i % 3),
            0.62,
            ('#6BA03A', '#86B84A')[i % 2],
            (random.uniform(-12, 12), random.uniform(-12, 12), math.degrees(a) + 90),
        )
    lathe(
        [(0, 0), (0.86, 0), (0.93, 0.1), (0.9, 0.22), (0, 0.24)],
        mat('#5A3220', 0.7, bump=(9, 0.9), vary=(6, 0.3)),
        (-0.35, 0, z + 0.36),
    )
    box((-0.35, 0, z + 0.59), (1.55, 1.55, 0.05), mat('#F7B52A', 0.35), (0, 0, 20), 0.02)
    for x, y in ((-0.72, 0.2), (0.0, -0.25), (-0.2, 0.4)):
        lathe(
            [(0, 0), (0.4, 0), (0.41, 0.08), (0, 0.09)],
            mat('#D8382A', 0.3, clear=0.6),
            (x, y, z + 0.64),
        )
    top = lathe(
        [(0.86, 0), (0.94, 0.1), (0.9, 0.34), (0.72, 0.58), (0.42, 0.73), (0, 0.78)],
        bun,
        (-0.35, 0, z + 0.74),
    )
    for i in range(70):
        a, r = i * 2.4, 0.8 * math.sqrt(i / 70)
        h = 0.78 * math.sqrt(max(0, 1 - (r / 0.95) ** 2.4))
        ball(
            (-0.35 + r * math.cos(a), r * math.sin(a), z + 0.745 + h),
            0.035,
            '#F8E8BE',
            (1, 1.6, 0.6),
            (0, 0, i * 50),
        )
    for i in range(26):
        box(
            (
                1.15 + random.uniform(-0.32, 0.32),
                random.uniform(-0.6, 0.6),
                z + 0.02 + (i // 9) * 0.1,
            ),
            (0.1, random.uniform(0.7, 1.0), 0.1),
            mat('#F2C052', 0.5),
            (random.uniform(-14, 14), 0, random.uniform(-60, 60)),
            0.015,
        )
    glass(-2.4, 1.5, '#7A2E14')
    bowl(2.3, 1.4, 0.42, '#F5F1E8')
    lathe([(0, 0.3), (0.35, 0.3), (0, 0.33)], mat('#C9271C', 0.2, clear=1), (2.3, 1.4, 0))
    camera((-0.9, -5.2, 2.1), (0.1, 0, 0.72), 50, (-0.35, -0.7, 0.8), 1.6)


@scene()
def dish_pizza():
    tabletop('#5A4634', '#3E2F22')
    box((0, 0, 0), (4.2, 4.2, 0.1), mat('#B98B58', 0.6, vary=(1.5, 0.25)), (0, 0, 12), 0.05)
    crust = mat('#D89A4E', 0.65, vary=(3, 0.35), second='#9E5C24', bump=(6, 0.5))
    lathe(
        [(0, 0), (1.75, 0), (1.9, 0.08), (1.88, 0.22), (1.74, 0.27), (1.6, 0.16), (0, 0.15)],
        crust,
        (0, 0, 0.1),
    )
    lathe(
        [(0, 0.26), (1.62, 0.26), (1.6, 0.29), (0, 0.3)],
        mat('#F4C65A', 0.35, vary=(2.2, 0.5), second='#D9481F', bump=(5, 0.4)),
        (0, 0, 0),
    )
    for i in range(11):
        a, r = i * 2.4, 1.4 * math.sqrt((i + 0.5) / 11)
        lathe(
            [(0, 0), (0.2, 0), (0.2, 0.04), (0, 0.045)],
            mat('#F8F0DC', 0.4, vary=(4, 0.1)),
            (r * math.cos(a + 1), r * math.sin(a + 1), 0.29),
        )
        lathe(
            [(0, 0), (0.22, 0), (0.22, 0.05), (0, 0.055)],
            mat('#B5281E', 0.35),
            (r * math.cos(a), r * math.sin(a), 0.3),
        )
        ring((r * math.cos(a + 2), r * math.sin(a + 2), 0.33), 0.075, 0.035, mat('#1C1A16', 0.3))
    for i in range(9):
        a, r = i * 2.4 + 0.8, 1.2 * math.sqrt((i + 0.5) / 9)
        leaf(r * math.cos(a), r * math.sin(a), 0.36, 0.42)
    for a in (20, 65, 110, 155):
        box((0, 0, 0.31), (3.7, 0.015, 0.03), mat('#8A4A20', 0.8), (0, 0, a), 0)
    glass(2.7, 1.9, '#F2A31E')
    bowl(-2.7, 1.8, 0.55)
    for i in range(14):
        leaf(
            -2.7 + random.uniform(-0.35, 0.35),
            1.8 + random.uniform(-0.35, 0.35),
            0.62 + random.uniform(0, 0.14),
            0.5,
            random.choice(('#4F8A34', '#7FB04A')),
        )
    camera((0.2, -4.6, 4.4), (0.05, -0.1, 0.1), 42, (0, -0.8, 0.3), 2)


@scene()
def dish_salad():
    tabletop('#D8CDB8', '#C4B69C', '#FFF2DC', 620)
    bowl(0, 0, 1.55, '#F5F1E8')
    for i in range(90):
        a, r = i * 2.4, 1.25 * math.sqrt(i / 90)
        leaf(
            r * math.cos(a),
            r * math.sin(a),
            0.68 + 0.32 * (1 - r / 1.4) + random.uniform(0, 0.12),
            random.uniform(0.5, 0.8),
            random.choice(('#5F9A38', '#86B84A', '#3F7A30', '#A9C95E')),
        )
    for i in range(9):
        a, r = i * 2.4 + 0.5, 1.05 * math.sqrt((i + 0.5) / 9)
        ball(
            (r * math.cos(a), r * math.sin(a), 1.02 + 0.2 * (1 - r)),
            0.19,
            mat(('#D8342C', '#F2A31E')[i % 3 == 0], 0.2, clear=1),
        )
    for i in range(8):
        a, r = i * 2.4 + 1.6, 1.1 * math.sqrt((i + 0.5) / 8)
        box(
            (r * math.cos(a), r * math.sin(a), 1.0 + 0.2 * (1 - r)),
            (0.3, 0.3, 0.22),
            mat('#FBF7EA', 0.6),
            (15, 10, i * 40),
            0.03,
        )
    for i in range(7):
        a, r = i * 2.4 + 2.3, 1.0 * math.sqrt((i + 0.5) / 7)
        lathe(
            [(0, 0), (0.24, 0), (0.24, 0.05), (0, 0.05)],
            mat('#CFE3A4', 0.3),
            (r * math.cos(a), r * math.sin(a), 1.08 + 0.15 * (1 - r)),
            turn=(25, 10, i * 40),
        )
    glass(2.3, 1.1, '#F7C531')
    glass(-2.4, 1.4, '#E8F0C8', straw='#3F7A30')
    tube((1.4, -1.9, 0.06), (2.9, -0.7, 0.06), 0.05, mat('#C7A15A', 0.3, 0.9))
    ball((1.28, -2.0, 0.08), 0.17, mat('#C7A15A', 0.3, 0.9), (1, 1.5, 0.3), (0, 0, -50))
    camera((-0.4, -4.9, 3.3), (0.05, 0, 0.55), 46, (0, -0.9, 0.9), 2)


@scene()
def dish_fish():
    tabletop('#1F2A2E', '#141C1F')
    plate(0, 0, 2.0, '#F1EDE4')
    fish = limbs(
        [
            ((-1.15, 0, 0.36), (-0.2, 0, 0.38), 0.2, 0.36),
            ((-0.2, 0, 0.38), (0.75, 0, 0.34), 0.36, 0.14),
            ((0.75, 0, 0.34), (1.2, 0.26, 0.34), 0.12, 0.06),
            ((0.75, 0, 0.34), (1.2, -0.26, 0.34), 0.12, 0.06),
        ],
        mat('#C98B4E', 0.4, clear=0.5, vary=(7, 0.5), second='#6E3F1E', bump=(18, 0.4)),
        0.03,
        4,
    )
    fish.scale, fish.rotation_euler = (1.1, 1, 0.62), (0, 0, math.radians(14))
    for i in range(4):
        a = -0.85 + i * 0.36
        tube((a - 0.16, -0.22, 0.44), (a + 0.1, 0.24, 0.46), 0.022, '#3E2012')
    ball((-1.05, -0.34, 0.37), 0.05, '#F8F4E8')
    for i, (x, y) in enumerate(((-0.5, -1.1), (0.1, -1.25), (0.7, -1.05))):
        lathe(
            [(0, 0), (0.32, 0), (0.32, 0.07), (0, 0.07)],
            mat('#F8DC4A', 0.25, clear=0.7),
            (x, y, 0.16 + i * 0.04),
            turn=(14, 0, 0),
        )
        ring((x, y, 0.2 + i * 0.04), 0.31, 0.03, mat('#F2B91E', 0.3), (14, 0, 0))
    for i in range(24):
        leaf(
            random.uniform(0.2, 1.5),
            random.uniform(0.5, 1.2),
            0.22 + random.uniform(0, 0.18),
            0.42,
            random.choice(('#5F9A38', '#3F7A30')),
        )
    for i in range(5):
        ball((-1.1 + i * 0.28, 1.0 + 0.1 * (i % 2), 0.3), 0.15, mat('#D8342C', 0.2, clear=1))
    glass(2.7, 1.6, '#DDEFC8', straw='#FFFFFF')
    bowl(-2.8, 1.6, 0.5, '#F5F1E8')
    ball((-2.8, 1.6, 0.28), 0.42, mat('#F7F3E6', 0.8, bump=(30, 0.8)), (1, 1, 0.8))
    camera((-0.2, -4.9, 3.5), (0.05, 0, 0.2), 44, (0, -0.6, 0.4), 2)


@scene()
def dish_breakfast():
    tabletop('#CDBFA5', '#B9A98B', '#FFF0D4', 620)
    plate(-0.4, 0, 1.5, '#2B2A28')
    cake = mat('#D9984A', 0.6, vary=(2, 0.35), second='#B8712A')
    for i in range(6):
        lathe(
            [(0, 0), (0.92, 0), (0.97, 0.07), (0.92, 0.14), (0, 0.15)],
            cake,
            (-0.4 + random.uniform(-0.05, 0.05), random.uniform(-0.05, 0.05), 0.1 + i * 0.145),
        )
    syrup = mat('#8E3F0E', 0.05, clear=1)
    lathe([(0, 0), (0.62, 0), (0.64, 0.03), (0, 0.05)], syrup, (-0.4, 0, 0.975))
    for a in (200, 245, 290, 330):
        x, y = 0.9 * math.cos(math.radians(a)), 0.9 * math.sin(math.radians(a))
        tube((-0.4 + x * 0.6, y * 0.6, 0.985), (-0.4 + x * 1.04, y * 1.04, 0.95), 0.075, syrup)
        tube(
            (-0.4 + x * 1.05, y * 1.05, 0.95),
            (-0.4 + x * 1.06, y * 1.06, 0.45 + (a % 3) * 0.12),
            0.07,
            syrup,
            0.09,
        )
    box((-0.4, 0, 1.0), (0.36, 0.36, 0.14), mat('#FBE38A', 0.35), (0, 0, 25), 0.03)
    for i in range(9):
        a = i * 2.4
        ball(
            (
                -0.4 + (1.12 + 0.1 * (i % 2)) * math.cos(a),
                (1.12 + 0.1 * (i % 2)) * math.sin(a),
                0.2,
            ),
            0.11,
            mat(('#3A4A8C', '#C2304A')[i % 2], 0.35),
        )
    lathe(
        [(0, 0), (0.3, 0), (0.42, 0.12), (0.46, 0.6), (0.42, 0.6), (0.38, 0.14), (0, 0.1)],
        mat('#F5F1E8', 0.2, clear=0.8),
        (2, 0.7, 0),
    )
    lathe([(0, 0.5), (0.42, 0.5), (0, 0.51)], mat('#7A4A26', 0.25), (2, 0.7, 0))
    ring((2.5, 0.7, 0.34), 0.17, 0.045, mat('#F5F1E8', 0.2, clear=0.8), (90, 0, 0))
    glass(-2.5, 1.5, '#F59A1E')
    glass(1.4, 2.2, '#F59A1E')
    camera((0.1, -5, 2.6), (0.1, 0, 0.6), 46, (-0.4, -0.8, 0.8), 1.8)


@scene()
def dish_grill():
    tabletop('#2A211A', '#1C1611')
    plate(0, 0, 2.1, '#24221F')
    for i in range(4):
        y = -0.75 + i * 0.5
        tube((-2.2, y, 0.32), (2.3, y + 0.12, 0.32), 0.02, mat('#C9B58A', 0.5))
        for j in range(7):
            x = -1.5 + j * 0.47
            if j % 3 == 2:
                box(
                    (x, y + 0.03, 0.2),
                    (0.13, 0.36, 0.3),
                    mat(('#C9342A', '#4F8A34', '#F0B32A')[(i + j) % 3], 0.3, clear=0.5),
                    (0, 0, 5),
                    0.05,
                )
            else:
                box(
                    (x, y + 0.03, 0.17),
                    (0.4, 0.36, 0.33),
                    mat(
                        '#8A4A24', 0.5, clear=0.35, vary=(6, 0.5), second='#4A2410', bump=(10, 0.6)
                    ),
                    (random.uniform(-8, 8), 0, random.uniform(-8, 8)),
                    0.1,
                )
    for i in range(20):
        leaf(
            random.uniform(-1.5, 1.5),
            1.25 + random.uniform(-0.15, 0.25),
            0.2 + random.uniform(0, 0.1),
            0.38,
            random.choice(('#5F9A38', '#3F7A30')),
        )
    bowl(2.7, 1.7, 0.5, '#F5F1E8')
    lathe([(0, 0.34), (0.42, 0.34), (0, 0.38)], mat('#F6F1DC', 0.4), (2.7, 1.7, 0))
    for i in range(4):
        lathe(
            [(0, 0), (0.62, 0), (0.65, 0.04), (0.6, 0.09), (0, 0.1)],
            mat('#E2B878', 0.75, vary=(3, 0.35), second='#A86A2E'),
            (-2.7 + i * 0.06, 1.9, i * 0.1),
        )
    glass(-2.9, 0.3, '#B5281E', r=0.3, h=1.1)
    camera((0.3, -4.8, 3.2), (0.05, 0.1, 0.25), 44, (0, -0.7, 0.4), 2)


@scene()
def dish_dessert():
    tabletop('#3A2A2A', '#281C1C')
    for i, (x, y, flavours) in enumerate(
        (
            (0, 0, ('#F7E3B0', '#E58AA0', '#7A4A2E')),
            (-2.2, 1.4, ('#BFDDA0', '#F7E3B0')),
            (2.1, 1.5, ('#F0A53A', '#F7F3E6')),
        )
    ):
        lathe(
            [
                (0, 0),
                (0.5, 0),
                (0.52, 0.05),
                (0.1, 0.12),
                (0.08, 0.5),
                (0.45, 0.72),
                (0.72, 1.05),
                (0.68, 1.05),
                (0.4, 0.76),
                (0, 0.7),
            ],
            mat('#F4FBFC', 0.03, clear=1, alpha=0.35),
            (x, y, 0),
        )
        for k, c in enumerate(flavours):
            a = k * 2 * math.pi / len(flavours) + 0.5
            ball(
                (x + 0.27 * math.cos(a), y + 0.27 * math.sin(a), 1.15 + (0.32 if k == 2 else 0)),
                0.37,
                mat(c, 0.55, soft=0.1, bump=(9, 0.5)),
            )
        ball((x, y, 1.78 if len(flavours) == 3 else 1.52), 0.12, mat('#C21E2E', 0.12, clear=1))
        tube((x + 0.25, y, 1.2), (x + 0.62, y + 0.1, 2.15), 0.06, mat('#C98B4E', 0.7))
        leaf(x - 0.3, y - 0.15, 1.5, 0.42)
    for i in range(12):
        ball(
            (random.uniform(-1.6, 1.6), random.uniform(-1.2, -0.5), 0.1),
            0.1,
            mat(('#C2304A', '#3A4A8C')[i % 2], 0.3),
        )
    camera((-0.2, -5, 2.1), (0, 0, 0.98), 48, (0, -0.3, 1.2), 1.8)


@scene()
def coffee():
    tabletop('#4A3626', '#33251A', '#FFDDAA')
    lathe(
        [(0, 0.03), (0.7, 0.03), (1.15, 0.1), (1.17, 0.13), (0.7, 0.09), (0, 0.08)],
        mat(YELLOW, 0.25, clear=0.7),
        (0, 0, 0),
    )
    lathe(
        [
            (0, 0.1),
            (0.42, 0.1),
            (0.46, 0.16),
            (0.78, 0.5),
            (0.86, 0.95),
            (0.81, 0.95),
            (0.73, 0.52),
            (0, 0.3),
        ],
        mat(YELLOW, 0.25, clear=0.7),
        (0, 0, 0),
    )
    lathe([(0, 0.84), (0.8, 0.84), (0, 0.85)], mat('#8A5426', 0.3, vary=(1.5, 0.2)), (0, 0, 0))
    for k, s in enumerate((0.52, 0.36, 0.2)):
        ball(
            (0, -0.04 + k * 0.13, 0.848),
            s,
            mat('#F8E9CC' if k % 2 == 0 else '#9A6232', 0.4),
            (1, 0.9, 0.01),
        )
    ring((0.98, 0, 0.55), 0.24, 0.06, mat(YELLOW, 0.25, clear=0.7), (90, 0, 0))
    for i in range(46):
        x, y = random.gauss(-1.6, 0.8), random.gauss(1.3, 0.5)
        ball(
            (x, y, 0.07),
            0.1,
            mat('#3A1E10', 0.3, clear=0.4),
            (1, 1.45, 0.75),
            (0, 0, random.uniform(0, 180)),
        )
    lathe(
        [(0, 0), (0.62, 0), (0.68, 0.12), (0.6, 0.3), (0, 0.34)],
        mat('#B56C2C', 0.5, vary=(3, 0.4)),
        (1.9, 1.3, 0),
    )
    for i in range(4):
        ring(
            (1.9, 1.3, 0.2 + i * 0.03),
            0.46,
            0.17,
            mat('#C57F38', 0.45, vary=(3, 0.3)),
            (random.uniform(-6, 6), 0, 0),
        )
    tube((0.9, -1.2, 0.05), (2.0, -0.7, 0.05), 0.035, mat('#C9CCD0', 0.2, 1))
    ball((0.82, -1.24, 0.06), 0.13, mat('#C9CCD0', 0.2, 1), (1.5, 1, 0.3), (0, 0, 25))
    camera((-0.3, -4.2, 2.5), (0.05, 0.1, 0.42), 50, (0, -0.3, 0.8), 1.7)


@scene()
def juices():
    tabletop('#DCD2BE', '#CABEA4', '#FFF3DC', 620)
    for i, (x, c, s) in enumerate(
        (
            (-1.5, '#F2682A', '#FFFFFF'),
            (-0.5, '#F7B51E', INK),
            (0.5, '#E23A4E', '#FFFFFF'),
            (1.5, '#86B83A', INK),
        )
    ):
        glass(x, 0.12 * (i % 2), c, 0.4, 1.7, straw=s)
        lathe(
            [(0, 0), (0.27, 0), (0.27, 0.05), (0, 0.05)],
            mat(('#F59A1E', '#F8DC4A')[i % 2], 0.3, clear=0.7),
            (x - 0.36, -0.05 + 0.12 * (i % 2), 1.62),
            turn=(0, 78, 20),
        )
    for i, (x, y, c, r) in enumerate(
        (
            (-2.3, 0.9, '#F08A1E', 0.46),
            (-2.0, -0.7, '#F08A1E', 0.42),
            (2.4, 0.8, '#D8342C', 0.4),
            (2.2, -0.6, '#8FBF3A', 0.38),
            (-1.1, -1.1, '#F8D23A', 0.3),
            (1.0, -1.1, '#E23A4E', 0.2),
            (0.6, -1.2, '#E23A4E', 0.2),
        )
    ):
        ball((x, y, r * 0.96), r, mat(c, 0.35, clear=0.4, bump=(40, 0.15)))
        leaf(x, y, r * 2, 0.4)
    camera((-0.2, -5.4, 1.9), (0, 0, 0.82), 46, (0, 0, 1), 2)


# Places to eat


def round_table(x, y, chairs=3, cloth='#F4EFE4', lit=False):
    tube((x, y, 0), (x, y, 0.72), 0.05, INK)
    tube((x, y, 0.72), (x, y, 0.76), 0.55, cloth, segments=40)
    tube((x, y, 0.76), (x, y, 0.88), 0.05, mat('#FFF0CC', alpha=0.5))
    ball((x, y, 0.85), 0.035, mat('#FFB04A', glow=22))
    for i in range(chairs):
        a = i * 2 * math.pi / chairs + 0.5
        cx, cy = x + 0.95 * math.cos(a), y + 0.95 * math.sin(a)
        t = math.degrees(a) + 90
        box((cx, cy, 0.42), (0.44, 0.42, 0.05), mat(YELLOW, 0.7), (0, 0, t), 0.02)
        box(
            (cx + 0.2 * math.cos(a), cy + 0.2 * math.sin(a), 0.5),
            (0.42, 0.04, 0.42),
            mat(WOOD, 0.5),
            (0, 0, t),
            0.02,
        )
        for u in (-0.17, 0.17):
            for v in (-0.17, 0.17):
                tube((cx + u, cy + v, 0), (cx + u, cy + v, 0.43), 0.016, INK)
    for s in (-1, 1):
        lathe(
            [(0, 0), (0.1, 0), (0.14, 0.012), (0, 0.01)],
            mat('#FFFFFF', 0.2),
            (x + s * 0.28, y, 0.77),
        )
    if lit:
        lamp((x, y, 0.95), (x, y, 0), 7, 0.1, '#FFB260', 'POINT')


@scene(samples=48)
def restaurant_terrace():
    dusk(0.85, '#FF9C62', '#6F78A8', '#18244A', 0.25)
    box((0, 5, -0.3), (26, 18, 0.3), mat('#A9794C', 0.5, vary=(0.8, 0.25)), r=0)
    for i in range(60):
        rect(-13 + i * 0.44, -5, 0.012, 20, 0.002, mat('#5E3E24', 0.8))
    sea(14, '#4A7C96', '#35587A', z=-1.4)
    ridge(280, 50, 1.2, '#4F5E78', seed=4, base=-8)
    for x, y, n in (
        (-2.3, 1.6, 3),
        (1.1, 2.8, 4),
        (4.2, 1.5, 3),
        (-4.8, 4.6, 4),
        (-1.2, 6.0, 3),
        (3.5, 6.2, 4),
        (6.6, 4.6, 3),
    ):
        round_table(x, y, n)
    for i in range(14):
        box((-12 + i * 1.9, 9.6, 0), (0.06, 0.06, 1.05), INK, r=0.01)
    box((0, 9.6, 1.03), (26, 0.07, 0.06), mat(WOOD, 0.5), r=0.02)
    for y in (1, 5, 9):
        for i in range(23):
            t = i / 22 * 2 - 1
            ball((t * 9, y, 3.1 + 0.75 * t * t), 0.05, mat('#FFD08A', glow=30))
    for x in (-9, 9):
        for y in (1, 5, 9):
            tube((x, y, 0), (x, y, 3.9), 0.05, INK)
    lamp((0, 3, 5), (0, 4, 0), 260, 8, '#FFC27A')
    person((-1.2, 3.9, 0), 200, 'stand', '#F7F5F0', INK, '#A9714B', legs=INK)
    person((2.1, 2.5, -0.42), -80, 'sit', '#C2304A', INK, '#D6A27C', legs='#2A3440', long_hair=True)
    person((0.15, 3.2, -0.42), 110, 'sit', '#F4F4F4', INK, '#8C5A3C', legs='#2A3440')
    for x, y, h in ((-10, 11, 7), (10.5, 11, 7.5), (12, 8, 6.5)):
        palm(x, y, h, z=-1)
    camera((-1.6, -3.4, 1.85), (0.5, 5, 1.45), 26)


@scene(samples=48)
def restaurant_garden():
    kenya_air(26, -60, -0.75)
    ground(mat('#6F8A43', 0.95, vary=(0.05, 0.3)))
    paving(-9, -6, 18, 15, color='#CDBB9C', step=0.9)
    for x, y, n in ((-2.4, 1.4, 3), (1.4, 2.2, 4), (4.4, 3.8, 3), (-4.6, 4.4, 4), (-0.6, 5.4, 3)):
        round_table(x, y, n, lit=False)
    parasol(-2.4, 1.5, r=1.7, h=2.7)
    parasol(4.4, 3.9, r=1.7, h=2.7)
    parasol(-4.6, 4.5, r=1.7, h=2.7, color='#F4EFE4')
    for i in range(14):
        tree(-8.6 + i * 1.3, 9.6, 1.2, 'hedge')
    for i in range(11):
        tree(-48 + i * 9, 30 + random.uniform(-5, 5), random.uniform(7, 11))
    tree(-8, 7.5, 6.5, 'acacia')
    tree(9, 12, 8, 'acacia')
    ridge(190, 55, 1.3, '#5C7F4A', seed=6)
    person((1.4, 3.3, -0.42), 180, 'sit', YELLOW, INK, '#5A3825', legs='#3A4A5A')
    person((2.4, 1.9, -0.42), -75, 'sit', '#F4F4F4', INK, '#A9714B', legs='#3A4A5A', long_hair=True)
    person((-0.3, 3.2, 0), 150, 'stand', '#F7F5F0', INK, '#7A4B30', legs=INK)
    camera((-0.9, -4.3, 1.75), (0.4, 5, 1.35), 27)


@scene(samples=48)
def cafe():
    backdrop('#6A5E50', '#A89680', 0.5)
    box((0, 3, -0.2), (16, 14, 0.2), mat('#3C3A38', 0.35, vary=(1, 0.2)), r=0)
    box((0, 7, 0), (16, 0.2, 5), mat('#2E2A26', 0.8), r=0)
    box((0, 5.2, 0), (7.4, 0.9, 1.05), mat(WOOD, 0.5, vary=(1.2, 0.25)), r=0.03)
    box((0, 5.15, 1.05), (7.6, 1.1, 0.07), mat('#F1ECE2', 0.2, clear=0.5), r=0.02)
    for row, z in enumerate((1.7, 2.35, 3.0)):
        box((0, 6.7, z), (6.4, 0.35, 0.06), mat(WOOD, 0.5), r=0.01)
        for i in range(18):
            h = random.uniform(0.2, 0.42)
            lathe(
                [(0, 0), (0.09, 0), (0.1, h * 0.6), (0.04, h * 0.8), (0.04, h), (0, h)],
                mat(
                    random.choice((YELLOW, '#F4EFE4', '#6E8E7A', '#C2703A', '#8A8F98')),
                    0.3,
                    clear=0.5,
                ),
                (-2.9 + i * 0.34, 6.68, z + 0.06),
                20,
            )
        box((0, 6.86, z + 0.02), (6.4, 0.02, 0.03), mat('#FFCB7A', glow=9), r=0)
    box((1.6, 5.2, 1.12), (1.0, 0.6, 0.62), mat('#C9CCD0', 0.2, 1), r=0.06)
    box((-2.2, 5.1, 1.12), (1.6, 0.6, 0.55), mat('#DDEFF2', 0.02, alpha=0.2), r=0.02)
    for i in range(8):
        lathe(
            [(0, 0), (0.1, 0), (0.12, 0.1), (0, 0.15)],
            mat(('#C57F38', '#E58AA0', '#5A3220')[i % 3], 0.5),
            (-2.85 + i * 0.18, 5.05, 1.14),
            20,
        )
    for x in (-2.4, 0, 2.4):
        tube((x, 4.6, 5), (x, 4.6, 3.2), 0.012, INK)
        lathe(
            [(0.05, 0.3), (0.12, 0.26), (0.34, 0), (0.32, 0), (0.1, 0.24)],
            mat(YELLOW, 0.35),
            (x, 4.6, 2.95),
        )
        ball((x, 4.6, 3.02), 0.08, mat('#FFDFA0', glow=30))
        lamp((x, 4.6, 2.9), (x, 4.6, 0), 260, 0.3, '#FFCB8A', 'SPOT', 120)
    emblem((4.7, 6.88, 2.7), 1.2, mat(YELLOW, 0.4, glow=1.5), 0.05)
    person((0.2, 6.1, 0), 180, 'stand', '#F7F5F0', INK, '#8C5A3C', legs=INK)
    person((-1.1, 4.2, 0), 10, 'stand', YELLOW, INK, '#D6A27C', long_hair=True, legs='#3A4A5A')
    for x, y in ((-3.4, 1.9), (3.2, 2.2)):
        round_table(x, y, 3)
    lamp((0, -2, 4.5), (0, 4, 1), 900, 4, '#FFE2BC')
    camera((0.8, 0.3, 1.6), (-0.1, 5, 1.72), 25)

from places import *

SCENES = {}
scene = collect(SCENES, samples=40)


def boat(at, turn=0, size=1.0, hull='#F6F3EC', trim=YELLOW):
    """A small motor yacht; its bow looks to +y."""
    n = 26
    verts, faces = [], []
    for i in range(n + 1):
        t = i / n
        w = 1.35 * (1 - max(0, (t - 0.45) / 0.55) ** 2.2) + 0.02
        y = -4 + 8.6 * t
        sheer = 1.05 + 0.55 * t * t
        verts += [
            (-w, y, sheer),
            (-w * 0.62, y - 0.25 * t, -0.15),
            (w * 0.62, y - 0.25 * t, -0.15),
            (w, y, sheer),
        ]
        if i:
            a, b = 4 * (i - 1), 4 * i
            faces += [
                (a, a + 1, b + 1, b),
                (a + 1, a + 2, b + 2, b + 1),
                (a + 2, a + 3, b + 3, b + 2),
                (a, b, b + 3, a + 3),
            ]
    faces += [(0, 3, 2, 1)]
    root = bpy.data.objects.new('b', None)
    bpy.context.collection.objects.link(root)
    white = mat(hull, 0.3, clear=0.6)
    parts = [put(mesh_of(verts, faces), white)]
    parts += [
        box((0, -0.9, 1.15), (2, 3.6, 1.05), white, r=0.2),
        box((0, -0.9, 1.5), (2.04, 3.1, 0.42), mat('#16242C', 0.08), r=0.06),
        box((0, -1.4, 2.6), (2.1, 2.9, 0.09), white, r=0.04),
        box((0, -1.4, 2.69), (1.9, 2.7, 0.03), mat(trim, 0.6), r=0.01),
    ]
    for x in (-0.92, 0.92):
        parts += [
            tube((x, -0.2, 2.1), (x, -0.1, 2.6), 0.03, '#D8D8D8'),
            tube((x, -2.6, 1.2), (x, -2.6, 2.6), 0.03, '#D8D8D8'),
        ]
    for part in parts:
        part.parent = root
    root.location, root.rotation_euler, root.scale = at, (0, 0, math.radians(-turn)), (size,) * 3
    return root


def sail(at, turn=0, size=1.0, cloth='#FFF8EA', hull='#8A5B34'):
    """A felucca: a low hull under one great slanting sail."""
    root = bpy.data.objects.new('s', None)
    bpy.context.collection.objects.link(root)
    verts, faces, n = [], [], 20
    for i in range(n + 1):
        t = i / n
        w = 1.1 * math.sin(math.pi * (0.12 + 0.82 * t)) ** 0.7 + 0.02
        y, up = -3.5 + 7 * t, 0.75 + 0.7 * (2 * t - 1) ** 2
        verts += [(-w, y, up), (0, y, -0.2), (w, y, up)]
        if i:
            a, b = 3 * (i - 1), 3 * i
            faces += [(a, a + 1, b + 1, b), (a + 1, a + 2, b + 2, b + 1), (a, b, b + 2, a + 2)]
    parts = [put(mesh_of(verts, faces), mat(hull, 0.5))]
    a, b, c = Vector((0, 2.9, 1.5)), Vector((0, -1.6, 9.5)), Vector((0.2, -3.6, 1.9))
    rows, verts, faces = 14, [], []
    for i in range(rows + 1):
        for j in range(rows + 1):
            u, v = i / rows, j / rows
            p = a.lerp(b, u).lerp(c, v * (1 - 0))
            p = a * (1 - u) * (1 - v) + b * u * (1 - v) + c * v
            p.x += 1.1 * math.sin(math.pi * u) * math.sin(math.pi * min(1, v + 0.1)) * (1 - v * 0.3)
            verts.append(p)
            if i and j:
                k = i * (rows + 1) + j
                faces.append((k, k - 1, k - rows - 2, k - rows - 1))
    parts += [
        put(mesh_of(verts, faces), mat(cloth, 0.9), smooth=True),
        tube((0, 0.5, 0.5), (0, 0.5, 6), 0.07, hull),
        tube((0, 3.2, 1.1), (0, -1.8, 9.9), 0.045, hull),
    ]
    for part in parts:
        part.parent = root
    root.location, root.rotation_euler, root.scale = at, (0, 0, math.radians(-turn)), (size,) * 3
    return root


def tent(x, y, color=YELLOW, size=1.0, turn=0, lit=0.0):
    m = mat(color, 0.85, glow=lit)
    n, verts, faces = 14, [], []
    for i in range(n + 1):
        t = i / n
        a = math.pi * t
        for j, yy in enumerate((-1.1, 0, 1.1)):
            k = (1, 1.18, 1)[j]
            verts.append(
                (
                    -1.25 * k * math.cos(a) * (1 - 0.1 * math.sin(a)),
                    yy,
                    1.15 * k * math.sin(a) ** 0.8,
                )
            )
        if i:
            p, q = 3 * (i - 1), 3 * i
            faces += [(p, p + 1, q + 1, q), (p + 1, p + 2, q + 2, q + 1)]
    faces.append([3 * i + 2 for i in range(n + 1)])
    put(mesh_of(verts, faces), m, (x, y, 0), (0, 0, turn), size)
    put(
        mesh_of([(-0.42, -1.11, 0), (0.42, -1.11, 0), (0, -1.12, 1.0)], [(0, 1, 2)]),
        mat('#FFCF8A' if lit else '#2A2620', 0.9, glow=lit * 3),
        (x, y, 0),
        (0, 0, turn),
        size,
    )
    put(
        mesh_of(
            [
                (-1.2 * math.cos(math.pi * i / n), -1.1, 1.1 * math.sin(math.pi * i / n) ** 0.8)
                for i in range(n + 1)
            ],
            [list(range(n + 1))],
        ),
        m,
        (x, y, 0),
        (0, 0, turn),
        size,
    )


def fire(x, y, power=500):
    for i in range(6):
        a = i * math.pi / 3
        tube(
            (x + 0.45 * math.cos(a), y + 0.45 * math.sin(a), 0.05),
            (x, y, 0.32),
            0.05,
            mat('#4A2E1C', 0.9),
        )
        ball(
            (x + 0.62 * math.cos(a + 0.4), y + 0.62 * math.sin(a + 0.4), 0.05),
            0.13,
            mat('#6E665C', 0.9),
            (1, 1, 0.7),
        )
    for i, (r, h, c, g) in enumerate(
        ((0.24, 0.95, '#FF6A1A', 9), (0.16, 0.72, '#FFA52E', 16), (0.09, 0.45, '#FFE08A', 26))
    ):
        put(
            mesh_of(
                [
                    (
                        r * math.cos(k) * (1 - z) ** 0.7 * (1 + 0.5 * z),
                        r * math.sin(k) * (1 - z) ** 0.7,
                        0.12 + h * z,
                    )
                    for z in np.linspace(0, 1, 12)
                    for k in np.linspace(0, 2 * math.pi, 14, endpoint=False)
                ],
                [
                    (
                        a * 14 + b,
                        a * 14 + (b + 1) % 14,
                        (a + 1) * 14 + (b + 1) % 14,
                        (a + 1) * 14 + b,
                    )
                    for a in range(11)
                    for b in range(14)
                ],
            ),
            mat(c, glow=g),
            (x, y, 0),
            smooth=True,
        )
    lamp((x, y, 0.8), (x, y, 0), power, 0.25, '#FF9A48', 'POINT')


def dunes(height, seed=0, color='#D2A468', clear=14):
    def at(x, y):
        n = noise.fractal(
            Vector((x * 0.012 + seed, y * 0.02 + 0.3 * math.sin(x * 0.02), seed)), 1, 2, 3
        )
        sharp = max(0, 1.05 - math.sqrt(n * n + 0.02))
        far = min(1, max(0, (math.hypot(x, y) - clear) / 50))
        return height * sharp**2.2 * far - 0.1

    return sheet(
        420, 420, 240, 240, at, mat(color, 0.95, vary=(0.05, 0.12), bump=(2.2, 0.25)), (0, 150, 0)
    )


@scene()
def red_sea():
    island_air(36, -60, -1.15)
    sea(-60, '#45D6CC', '#0A5F92', wave=0.5)
    ridge(330, 60, 1.2, '#B0825A', seed=4, base=-6)
    boat((1.8, 7, -0.35), 62)
    boat((-17, 42, -0.35), -70, 1.2)
    person((0.9, 6.5, 1.0), 190, 'cheer', YELLOW, INK, '#B07A52')
    for x, y, c in ((-4.6, 1.4, YELLOW), (-2.6, 0.5, '#E8552E')):
        person((x, y, -1.42), 120, 'stand', INK, INK, '#C99470', c)
        tube((x + 0.12, y + 0.05, 0.1), (x + 0.13, y, 0.5), 0.018, c)
    camera((-5.5, -7.5, 1.9), (0.4, 7, 1.2), 27)


@scene()
def luxor():
    egypt_air(12, -60, 0.05)
    ground(mat('#C9A06A', 0.95, vary=(0.15, 0.2), bump=(2, 0.4)))
    stone, dark = mat('#D0A873', 0.95, vary=(1.2, 0.22), bump=(5, 0.5)), mat('#A57C4B', 0.95)
    for i in range(7):
        for side in (-1, 1):
            x, y = side * 4.6, i * 5.4
            tube((x, y, 0), (x, y, 0.5), 1.35, stone, segments=40)
            tube((x, y, 0.5), (x, y, 8), 1.05, stone, 1.0, segments=40)
            for z in (2.2, 2.5, 5.6, 5.9):
                tube((x, y, z), (x, y, z + 0.1), 1.08, dark, segments=40)
            tube((x, y, 8), (x, y, 9.6), 0.95, stone, 1.6, segments=40)
            box((x, y, 9.6), (2.1, 2.1, 0.55), stone, r=0.06)
    for side in (-1, 1):
        for i in range(6):
            if not (side == 1 and i in (0, 1)):
                box((side * 4.6, 2.7 + i * 5.4, 10.15), (2, 5.6, 1.1), stone, r=0.07)
    for side in (-1, 1):
        slab(
            [(side * 3, 46), (side * 17, 46), (side * 16, 51), (side * 3.2, 51)], 0, 14, stone, 0.1
        )
    box((0, 48, 9.4), (7, 4.4, 2.6), stone, r=0.1)
    rect(-2.4, -12, 4.8, 60, 0.01, mat('#DDBB8A', 0.9, vary=(0.8, 0.15)))
    person((-0.9, 5, 0), -10, 'stand', YELLOW, '#EDE4D0', '#B07A52', long_hair=True)
    person((0.2, 5.5, 0), 20, 'stand', '#F4F4F4', '#39506A', '#8C5A3C')
    person((1.1, 5.2, 0), 0, 'stand', '#2D7FA8', '#EDE4D0', '#A9714B', size=0.68)
    for x, y, h in ((-13, 12, 8), (-16, 20, 9), (14, 10, 8), (17, 24, 9)):
        palm(x, y, h)
    camera((1.3, -6.8, 1.5), (-0.2, 12, 4.7), 23)


@scene()
def nile():
    sunset(-12, 6)
    sea(-40, '#5A8C86', '#3F6E78', wave=0.6)
    ridge(190, 18, 1.3, '#C79A63', seed=9, base=-2)
    for i in range(26):
        palm(-62 + i * 5 + random.uniform(-2, 2), 92 + random.uniform(-4, 8), random.uniform(6, 10))
    rect(-300, 84, 600, 200, 0.1, mat('#6E7F43', 0.95, vary=(0.1, 0.3)))
    sail((2.6, 14, -0.2), 118)
    sail((-13, 38, -0.2), 70, 1.1)
    sail((21, 60, -0.2), 100, 1.1)
    person((1.6, 14.3, 0.45), 200, 'sit', '#F4F4F4', '#F4F4F4', '#7A4B30', legs='#F4F4F4')
    camera((-3, -8, 1.5), (0, 14, 3.6), 27)


@scene()
def siwa():
    egypt_air(8, -58, 0.15)
    dunes(24, 3, '#D7AC72', 60)
    ground(mat('#D2A870', 0.95), z=-0.12)
    water(-40, 6, 80, 42, -0.02, '#4FB9BE', '#1F7F8E', 0.9, 0.06)
    for i in range(46):
        a = random.uniform(0, math.pi * 2)
        x, y = 44 * math.cos(a) * random.uniform(1, 1.15), 27 + 24 * math.sin(a) * random.uniform(
            1, 1.2
        )
        if y > 8 or abs(x) > 20:
            palm(x, y, random.uniform(4, 8))
    for i in range(14):
        tree(random.uniform(-45, 45), random.uniform(50, 56), 2, 'hedge')

    def camel(x, y, turn, color='#C0905A'):
        coat = mat(color, 0.8, sheen=0.3)
        legs = [
            ((sx, sy, 1.35), (sx, sy + o, 0.7), 0.14, 0.075)
            for sx, sy, o in (
                (0.17, 0.5, 0.05),
                (-0.17, 0.5, -0.08),
                (0.17, -0.55, 0.1),
                (-0.17, -0.55, -0.05),
            )
        ]
        legs += [
            ((sx, sy + o, 0.7), (sx, sy + o * 1.5, 0.07), 0.065, 0.06)
            for sx, sy, o in (
                (0.17, 0.5, 0.05),
                (-0.17, 0.5, -0.08),
                (0.17, -0.55, 0.1),
                (-0.17, -0.55, -0.05),
            )
        ]
        body = limbs(
            [
                ((0, -0.6, 1.5), (0, 0.5, 1.5), 0.32, 0.32),
                ((0, -0.05, 1.7), (0, -0.05, 2.06), 0.27, 0.13),
                ((0, 0.65, 1.45), (0, 1.1, 1.5), 0.17, 0.12),
                ((0, 1.1, 1.5), (0, 1.35, 2.25), 0.12, 0.08),
                ((0, 1.33, 2.3), (0, 1.68, 2.2), 0.1, 0.07),
            ]
            + legs,
            coat,
            0.028,
            4,
        )
        rug = limbs(
            [
                ((-0.3, 0.28, 1.62), (0.3, 0.28, 1.62), 0.1, 0.1),
                ((-0.3, -0.34, 1.62), (0.3, -0.34, 1.62), 0.1, 0.1),
                ((-0.33, -0.3, 1.5), (-0.33, 0.25, 1.5), 0.07, 0.07),
                ((0.33, -0.3, 1.5), (0.33, 0.25, 1.5), 0.07, 0.07),
            ],
            mat('#B5392E', 0.9),
            0.025,
            3,
        )
        root = bpy.data.objects.new('c', None)
        bpy.context.collection.objects.link(root)
        for part in (body, rug):
            part.parent = root
        root.location, root.rotation_euler = (x, y, 0), (0, 0, math.radians(-turn))

    for i in range(3):
        camel(-3.4 + i * 3.1, 1.4 + i * 0.45, 84, ('#C0905A', '#A87A48', '#CFA470')[i])
    person((4.9, 3.1, 0), 80, 'run', '#F7F3E8', '#F7F3E8', '#7A4B30', legs='#F7F3E8', scarf=YELLOW)
    camera((-1.2, -8.5, 1.5), (0.8, 10, 2.5), 28)


def giraffe(x, y, turn=0, size=1.0):
    coat = mat('#D9A04E', 0.7, vary=(5.5, 0.5), second='#8A4E22')
    legs = []
    for sx, sy, o in (
        (0.17, 0.5, 0.1),
        (-0.17, 0.5, -0.12),
        (0.17, -0.5, -0.1),
        (-0.17, -0.5, 0.12),
    ):
        legs += [
            ((sx, sy, 1.95), (sx, sy + o, 1.0), 0.12, 0.06),
            ((sx, sy + o, 1.0), (sx, sy + o * 1.4, 0.08), 0.055, 0.05),
        ]
    body = limbs(
        [
            ((0, -0.5, 2.05), (0, 0.5, 2.35), 0.3, 0.33),
            ((0, 0.55, 2.5), (0, 1.35, 4.5), 0.23, 0.11),
            ((0, 1.35, 4.55), (0, 1.72, 4.42), 0.12, 0.07),
            ((0.06, 1.3, 4.62), (0.07, 1.28, 4.8), 0.022, 0.025),
            ((-0.06, 1.3, 4.62), (-0.07, 1.28, 4.8), 0.022, 0.025),
            ((0.1, 1.25, 4.6), (0.24, 1.2, 4.64), 0.035, 0.015),
            ((-0.1, 1.25, 4.6), (-0.24, 1.2, 4.64), 0.035, 0.015),
            ((0, -0.78, 2.1), (0, -0.86, 1.3), 0.03, 0.02),
        ]
        + legs,
        coat,
        0.03,
        4,
    )
    body.location, body.rotation_euler, body.scale = (
        (x, y, 0),
        (0, 0, math.radians(-turn)),
        (size,) * 3,
    )


def elephant(x, y, turn=0, size=1.0):
    hide = mat('#7F776E', 0.9, vary=(3, 0.2), bump=(9, 0.4))
    legs = [
        ((sx, sy, 1.3), (sx, sy + o, 0.1), 0.27, 0.2)
        for sx, sy, o in (
            (0.36, 0.75, 0.12),
            (-0.36, 0.75, -0.1),
            (0.36, -0.75, -0.12),
            (-0.36, -0.75, 0.1),
        )
    ]
    body = limbs(
        [
            ((0, -0.75, 1.95), (0, 0.75, 2.05), 0.78, 0.74),
            ((0, 1.5, 2.3), (0, 1.6, 2.25), 0.5, 0.48),
            ((0, 1.95, 2.0), (0, 2.25, 1.2), 0.2, 0.13),
            ((0, 2.25, 1.2), (0, 2.2, 0.45), 0.13, 0.08),
            ((0, -1.45, 1.9), (0, -1.6, 1.0), 0.05, 0.03),
        ]
        + legs,
        hide,
        0.05,
        5,
    )
    ears = [
        limbs(
            [
                ((s * 0.55, 1.35, 2.45), (s * 0.95, 1.1, 2.1), 0.24, 0.2),
                ((s * 0.8, 1.15, 2.2), (s * 0.75, 1.15, 1.7), 0.25, 0.14),
            ],
            hide,
            0.04,
            4,
        )
        for s in (-1, 1)
    ]
    tusks = [
        tube((s * 0.2, 1.95, 1.75), (s * 0.28, 2.5, 1.5), 0.055, '#F2EBDC', 0.02) for s in (-1, 1)
    ]
    root = bpy.data.objects.new('e', None)
    bpy.context.collection.objects.link(root)
    for part in [body, *ears, *tusks]:
        part.parent = root
    root.location, root.rotation_euler, root.scale = (
        (x, y, 0),
        (0, 0, math.radians(-turn)),
        (size,) * 3,
    )


def jeep(x, y, turn=0, color=YELLOW):
    paint, dark = mat(color, 0.35, clear=0.8), mat(INK, 0.5)
    root = bpy.data.objects.new('j', None)
    bpy.context.collection.objects.link(root)
    parts = [
        box((0, 0, 0.55), (1.75, 3.9, 0.62), paint, r=0.12),
        box((0, -0.35, 1.15), (1.62, 2.3, 0.75), mat('#1E2B30', 0.08), r=0.08),
        box((0, -0.5, 1.9), (1.72, 2.6, 0.09), paint, r=0.04),
        box((0, 1.96, 0.5), (1.7, 0.14, 0.25), dark, r=0.04),
        box((0, 1.93, 0.85), (1.2, 0.05, 0.24), dark, r=0.02),
    ]
    for sx in (-0.84, 0.84):
        for sy in (-1.25, 1.25):
            parts += [
                tube((sx - 0.13, sy, 0.42), (sx + 0.13, sy, 0.42), 0.42, dark, segments=28),
                tube((sx - 0.14, sy, 0.42), (sx + 0.14, sy, 0.42), 0.2, '#B9BEC4', segments=20),
            ]
        parts += [
            ball((sx * 0.78, 1.97, 0.95), 0.11, mat('#FFF3D0', glow=3)),
            box((sx * 0.93, 0.75, 1.15), (0.07, 0.07, 0.78), paint, r=0.01),
            box((sx * 0.93, -1.55, 1.15), (0.07, 0.07, 0.78), paint, r=0.01),
        ]
    for part in parts:
        part.parent = root
    root.location, root.rotation_euler = (x, y, 0), (0, 0, math.radians(-turn))


def savannah():
    ground(mat('#B79A52', 0.95, vary=(0.05, 0.3)))
    grass(-24, -10, 48, 46, 130000, 0.26, '#C2A456')


@scene()
def safari():
    sunset(-14, 7)
    savannah()
    ridge(420, 30, 1, '#8C8F78', seed=5, peak=(60, 120, 190))
    for x, y, h in (
        (-12, 22, 9),
        (14, 30, 10),
        (32, 46, 11),
        (-34, 50, 11),
        (4, 70, 10),
        (-14, 84, 10),
    ):
        tree(x, y, h, 'acacia')
    giraffe(-5.6, 13, 60)
    giraffe(-8.4, 17, 80, 0.95)
    giraffe(-2.8, 19, 110, 0.7)
    elephant(13, 34, -80, 1.1)
    jeep(4.6, 8.4, -118)
    camera((-0.6, -7.5, 1.5), (0.4, 14, 3), 29)


@scene()
def lagoon():
    island_air(34, -60, -1.15)
    sea(-4, '#5BE0D2', '#0B6C9C', wave=0.4)
    rect(-200, -60, 400, 57.5, -0.05, mat('#EFDDB8', 0.95, vary=(0.3, 0.12), bump=(6, 0.3)))
    ridge(240, 10, 1.4, '#4F7E58', seed=11, peak=(70, 150, 120), base=-4)
    # a catamaran
    for s in (-1, 1):
        h = limbs(
            [((s * 1.3, -3.4, 0.25), (s * 1.3, 3.3, 0.35), 0.36, 0.2)],
            mat('#FBF8F2', 0.3, clear=0.6),
            0.05,
            3,
        )
        h.location = (2.5, 19, 0)
        h.rotation_euler = (0, 0, math.radians(-66))
    root = bpy.data.objects.new('k', None)
    bpy.context.collection.objects.link(root)
    parts = [
        box((0, -0.4, 0.6), (2.9, 3.6, 0.12), '#EDE6D6'),
        tube((0, 0.4, 0.6), (0, 0.4, 9), 0.06, '#D8D8D8'),
        put(
            mesh_of(
                [(0, 0.3, 1.1), (0, 0.3, 8.8), (0.7, -2, 3.5), (0.5, -3.3, 1.2)], [(0, 1, 2, 3)]
            ),
            mat('#FFFFFF', 0.9),
        ),
        put(mesh_of([(0, 0.6, 8), (0, 3.4, 0.9), (0.6, 0.9, 1.3)], [(0, 1, 2)]), mat(YELLOW, 0.9)),
    ]
    for part in parts:
        part.parent = root
    root.location, root.rotation_euler = (2.5, 19, 0), (0, 0, math.radians(-66))
    for x, y, h, l in ((-7.6, -3.5, 7, 2.6), (-9.2, -2, 8.5, 3), (10.5, -4, 7, -2.6)):
        palm(x, y, h, lean=l)
    parasol(-3.2, -4.6)
    lounger(-4, -5.4, 8, towel=YELLOW)
    lounger(-2.4, -5.4, -5)
    person((3.6, -4, 0), -20, 'stand', '#F4F4F4', '#E8552E', '#B67E58', long_hair=True)
    person((4.4, -3.7, 0), -10, 'stand', YELLOW, INK, '#7A4B30', size=0.68)
    camera((0.4, -12, 2), (0.5, 8, 2.1), 27)


@scene()
def camp_desert():
    dusk(0.75, '#FF9C5E', '#5E6A9C', '#0C1430')
    dunes(20, 5, '#C08F5C', 26)
    ground(mat('#B98B5A', 0.95, bump=(2, 0.4)), z=-0.14)
    tent(-3.4, 7.4, YELLOW, 1.35, 24, 0.35)
    tent(0.5, 9.4, '#E9DFCB', 1.35, 0, 0.4)
    tent(4.4, 7.6, '#D8672A', 1.35, -26, 0.35)
    fire(0.3, 3.1, 900)
    for x, y, face, shirt, skin in (
        (-1.5, 3.3, 95, '#F4F4F4', '#A9714B'),
        (-0.9, 4.4, 140, YELLOW, '#D6A27C'),
        (1.9, 3.5, -95, '#2D7FA8', '#7A4B30'),
        (1.2, 4.5, -145, '#C2304A', '#C99470'),
    ):
        person(
            (x, y, -0.4),
            face,
            'sit',
            shirt,
            INK,
            skin,
            long_hair=shirt in (YELLOW, '#C2304A'),
            legs='#39414E',
        )
        tube((x - 0.3, y, 0.17), (x + 0.3, y, 0.17), 0.16, mat('#6B4A30', 0.9))
    for i in range(150):
        a, e = random.uniform(-1.3, 1.3), random.uniform(0.16, 0.9)
        ball(
            (900 * math.sin(a) * math.cos(e), 900 * math.cos(a) * math.cos(e), 900 * math.sin(e)),
            random.uniform(0.6, 1.6),
            mat('#FFFFFF', glow=6),
        )
    camera((-0.5, -4.6, 1.5), (0.4, 6, 1.85), 27)


@scene()
def camp_highlands():
    kenya_air(12, -75, -0.25)
    ground(mat('#6F8A43', 0.95, vary=(0.05, 0.3)))
    grass(-12, -8, 24, 16, 90000, 0.1, '#7FA64A')
    water(-60, 22, 120, 70, 0.02, '#6FA7B5', '#3C7488', 0.5, 0.05)
    ridge(110, 34, 1.6, '#55784A', seed=21)
    ridge(260, 80, 1.1, '#6E9080', seed=2, peak=(-40, 110, 140))
    for x, y, h in ((-14, 14, 9), (16, 16, 10)):
        tree(x, y, h, 'acacia')
    for i in range(16):
        tree(-70 + i * 9, 98 + random.uniform(-4, 4), random.uniform(7, 12))
    tent(-3.3, 6.6, YELLOW, 1.4, 18)
    tent(1.2, 8.4, '#2D7FA8', 1.4, -4)
    tent(5.6, 6.4, '#E8552E', 1.4, -24)
    person((-0.8, 3.4, 0), 160, 'cheer', '#F4F4F4', INK, '#5A3825', size=0.72)
    person((0.4, 3, 0), 200, 'stand', YELLOW, INK, '#A9714B', size=0.72, long_hair=True)
    person((1.5, 3.5, 0), 190, 'cheer', '#3E8E5A', INK, '#D6A27C', size=0.72)
    person((3.2, 4.2, 0), 210, 'stand', YELLOW, INK, '#7A4B30')
    camera((-0.8, -4.4, 1.35), (0.8, 8, 2.1), 27)

"""Building blocks of the rendered pictures: materials, plants, people, club furniture, light and camera."""
import math
import random
import shutil

import bmesh
import bpy
import numpy as np
from mathutils import Matrix, Vector

# The yellow is warmer than the screen's, since the film curve cools it.
YELLOW, INK = '#FFC41A', '#141414'


def reset(width=960, height=600, samples=96, transparent=False):
    bpy.ops.wm.read_factory_settings(use_empty=True)
    _materials.clear()
    _meshes.clear()
    _air.clear()
    random.seed(7)
    np.random.seed(7)
    scene = bpy.context.scene
    scene.render.engine = 'CYCLES'
    scene.cycles.samples = samples
    scene.cycles.use_adaptive_sampling = True
    scene.cycles.adaptive_threshold = 0.02
    scene.cycles.use_denoising = False
    scene.cycles.sample_clamp_indirect = 2
    scene.cycles.sample_clamp_direct = 12
    scene.cycles.max_bounces = 6
    scene.cycles.transparent_max_bounces = 12
    scene.cycles.caustics_reflective = scene.cycles.caustics_refractive = False
    scene.cycles.blur_glossy = 1
    scene.render.resolution_x, scene.render.resolution_y = width, height
    scene.render.film_transparent = transparent
    scene.render.image_settings.color_mode = 'RGBA' if transparent else 'RGB'
    scene.view_settings.view_transform = 'Filmic'
    scene.view_settings.look = 'High Contrast'
    return scene


def rgb(color):
    if not isinstance(color, str):
        return tuple(color)
    channels = [int(color[i : i + 2], 16) / 255 for i in (1, 3, 5)]
    return tuple(c / 12.92 if c <= 0.04045 else ((c + 0.055) / 1.055) ** 2.4 for c in channels)


_materials, _meshes = {}, {}


def mat(
    color,
    rough=0.6,
    metal=0.0,
    glow=0.0,
    clear=0.0,
    sheen=0.0,
    soft=0.0,
    glass=0.0,
    alpha=1.0,
    vary=None,
    bump=None,
    second=None,
):
    """`vary` = (scale, amount) mottles the colour towards `second`; `bump` = (scale, strength)."""
    key = (color, rough, metal, glow, clear, sheen, soft, glass, alpha, vary, bump, second)
    if key in _materials:
        return _materials[key]
    m = bpy.data.materials.new(str(len(_materials)))
    m.use_nodes = True
    nodes, links = m.node_tree.nodes, m.node_tree.links
    p = nodes['Principled BSDF'].inputs
    base = (*rgb(color), 1)
    p['Base Color'].default_value = base
    p['Roughness'].default_value = rough
    p['Metallic'].default_value = metal
    p['Clearcoat'].default_value = clear
    p['Sheen'].default_value = sheen
    p['Transmission'].default_value = glass
    p['Alpha'].default_value = alpha
    if soft:
        p['Subsurface'].default_value = soft
        p['Subsurface Color'].default_value = base
        p['Subsurface Radius'].default_value = (0.08, 0.03, 0.02)
    if glow:
        p['Emission'].default_value = base
        p['Emission Strength'].default_value = glow
    if vary or bump:
        where = nodes.new('ShaderNodeTexCoord').outputs['Object']
        if vary:
            n = nodes.new('ShaderNodeTexNoise')
            n.inputs['Scale'].default_value = vary[0]
            n.inputs['Detail'].default_value = 6
            links.new(where, n.inputs['Vector'])
            ramp = nodes.new('ShaderNodeValToRGB')
            other = rgb(second) if second else tuple(c * (1 - vary[1]) for c in base[:3])
            ramp.color_ramp.elements[0].position, ramp.color_ramp.elements[1].position = 0.35, 0.65
            ramp.color_ramp.elements[0].color = (*other, 1)
            ramp.color_ramp.elements[1].color = base
            links.new(n.outputs['Fac'], ramp.inputs['Fac'])
            links.new(ramp.outputs['Color'], p['Base Color'])
        if bump:
            n = nodes.new('ShaderNodeTexNoise')
            n.inputs['Scale'].default_value = bump[0]
            n.inputs['Detail'].default_value = 5
            links.new(where, n.inputs['Vector'])
            b = nodes.new('ShaderNodeBump')
            b.inputs['Strength'].default_value = bump[1]
            b.inputs['Distance'].default_value = 0.1
            links.new(n.outputs['Fac'], b.inputs['Height'])
            links.new(b.outputs['Normal'], p['Normal'])
    _materials[key] = m
    return m


def as_material(m):
    return mat(m) if isinstance(m, (str, tuple)) else m


def put(mesh, m=None, at=(0, 0, 0), turn=(0, 0, 0), scale=1, smooth=False):
    if m is not None:
        mesh.materials.clear()
        mesh.materials.append(as_material(m))
    if smooth:
        mesh.polygons.foreach_set('use_smooth', [True] * len(mesh.polygons))
    o = bpy.data.objects.new('o', mesh)
    o.location = at
    o.rotation_euler = [math.radians(a) for a in turn]
    o.scale = scale if isinstance(scale, (tuple, list)) else (scale,) * 3
    bpy.context.collection.objects.link(o)
    return o


def _from_bmesh(build):
    bm = bmesh.new()
    build(bm)
    mesh = bpy.data.meshes.new('m')
    bm.to_mesh(mesh)
    bm.free()
    return mesh


def mesh_of(verts, faces):
    mesh = bpy.data.meshes.new('m')
    mesh.from_pydata([tuple(v) for v in verts], [], [tuple(f) for f in faces])
    mesh.update()
    return mesh


def box(at, size, m, turn=(0, 0, 0), r=0.02):
    """A box that stands on `at`, with rounded edges."""

    def build(bm):
        bmesh.ops.create_cube(bm, size=1)
        bmesh.ops.scale(bm, vec=size, verts=bm.verts)
        bmesh.ops.translate(bm, vec=(0, 0, size[2] / 2), verts=bm.verts)
        edge = min(r, min(size) * 0.45)
        if edge > 0.0005:
            bmesh.ops.bevel(
                bm, geom=bm.edges[:], offset=edge, segments=3, profile=0.5, affect='EDGES'
            )

    return put(_from_bmesh(build), m, at, turn)


def slab(points, z, height, m, r=0.0):
    """An upright prism over a polygon."""

    def build(bm):
        face = bm.faces.new([bm.verts.new((x, y, z)) for x, y in points])
        up = bmesh.ops.extrude_face_region(bm, geom=[face])
        bmesh.ops.translate(
            bm,
            vec=(0, 0, height),
            verts=[v for v in up['geom'] if isinstance(v, bmesh.types.BMVert)],
        )
        bmesh.ops.recalc_face_normals(bm, faces=bm.faces[:])
        if r:
            bmesh.ops.bevel(bm, geom=bm.edges[:], offset=r, segments=3, profile=0.5, affect='EDGES')

    return put(_from_bmesh(build), m)


def tube(a, b, radius, m, radius2=None, segments=16):
    a, b = Vector(a), Vector(b)
    axis = b - a

    def build(bm):
        bmesh.ops.create_cone(
            bm,
            cap_ends=True,
            segments=segments,
            radius1=radius,
            radius2=radius if radius2 is None else radius2,
            depth=axis.length,
        )

    o = put(_from_bmesh(build), m, smooth=True)
    o.data.use_auto_smooth = True
    o.matrix_world = (
        Matrix.Translation((a + b) / 2) @ axis.to_track_quat('Z', 'Y').to_matrix().to_4x4()
    )
    return o


def ball(at, radius, m, scale=(1, 1, 1), turn=(0, 0, 0)):
    def build(bm):
        bmesh.ops.create_uvsphere(bm, u_segments=40, v_segments=24, radius=radius)

    o = put(_from_bmesh(build), m, at, turn, scale, smooth=True)
    if (
        radius < 0.2
        and o.active_material.node_tree.nodes['Principled BSDF']
        .inputs['Emission Strength']
        .default_value
        > 5
    ):
        # Small bulbs are seen but light nothing: lamps beside them do that without grain.
        o.active_material.cycles.sample_as_light = False
        o.visible_diffuse = o.visible_glossy = False
    return o


def ring(at, radius, thick, m, turn=(0, 0, 0), scale=1):
    n, k = 64, 14
    verts, faces = [], []
    for i in range(n):
        a = 2 * math.pi * i / n
        for j in range(k):
            b = 2 * math.pi * j / k
            r = radius + thick * math.cos(b)
            verts.append((r * math.cos(a), r * math.sin(a), thick * math.sin(b)))
            faces.append(
                (
                    i * k + j,
                    ((i + 1) % n) * k + j,
                    ((i + 1) % n) * k + (j + 1) % k,
                    i * k + (j + 1) % k,
                )
            )
    return put(mesh_of(verts, faces), m, at, turn, scale, smooth=True)


def ground(m, size=6000, z=0):
    s = size / 2
    return put(mesh_of([(-s, -s, z), (s, -s, z), (s, s, z), (-s, s, z)], [(0, 1, 2, 3)]), m)


def rect(x, y, w, h, z, m):
    return put(
        mesh_of([(x, y, z), (x + w, y, z), (x + w, y + h, z), (x, y + h, z)], [(0, 1, 2, 3)]), m
    )


def sheet(width, depth, nx, ny, height, m, at=(0, 0, 0)):
    """Ground with relief: `height(x, y)` in world units."""
    xs, ys = np.linspace(-width / 2, width / 2, nx), np.linspace(-depth / 2, depth / 2, ny)
    verts = [(x, y, height(x + at[0], y + at[1])) for y in ys for x in xs]
    faces = [
        (j * nx + i, j * nx + i + 1, (j + 1) * nx + i + 1, (j + 1) * nx + i)
        for j in range(ny - 1)
        for i in range(nx - 1)
    ]
    return put(mesh_of(verts, faces), m, at, smooth=True)


def collect(scenes, width=800, height=500, samples=40):
    """A decorator that files a scene under its function's name: `(build, width, height, samples, options)`."""

    def scene(samples=samples, **options):
        def add(build):
            scenes[build.__name__.replace('_', '-')] = (build, width, height, samples, options)
            return build

        return add

    return scene


# Light and camera


def sky(
    elevation=18, turn=120, strength=0.25, sun=1.0, dust=1.5, air=1.0, exposure=0.0, clouds=0.8
):
    """A clear sky with its sun; `turn` is the compass direction that the sun stands in."""
    world = bpy.data.worlds.new('w')
    bpy.context.scene.world = world
    world.use_nodes = True
    nodes, links = world.node_tree.nodes, world.node_tree.links
    bpy.context.scene.view_settings.exposure = exposure
    s = nodes.new('ShaderNodeTexSky')
    s.sky_type = 'NISHITA'
    s.sun_elevation, s.sun_rotation = math.radians(elevation), math.radians(turn)
    s.sun_size = math.radians(1.2)
    s.sun_intensity = sun
    s.dust_density, s.air_density = dust, air
    links.new(
        _clouds(nodes, links, s.outputs['Color'], clouds), nodes['Background'].inputs['Color']
    )
    nodes['Background'].inputs['Strength'].default_value = strength


def _clouds(nodes, links, clear, amount):
    """Thin clouds on a flat layer high above, brighter than the air behind them."""
    if not amount:
        return clear
    split = nodes.new('ShaderNodeSeparateXYZ')
    links.new(nodes.new('ShaderNodeTexCoord').outputs['Generated'], split.inputs[0])
    up = nodes.new('ShaderNodeMath')
    up.operation = 'ADD'
    up.inputs[1].default_value = 0.12
    links.new(split.outputs['Z'], up.inputs[0])
    flat = nodes.new('ShaderNodeCombineXYZ')
    for axis in 'XY':
        part = nodes.new('ShaderNodeMath')
        part.operation = 'DIVIDE'
        links.new(split.outputs[axis], part.inputs[0])
        links.new(up.outputs[0], part.inputs[1])
        links.new(part.outputs[0], flat.inputs[axis])
    n = nodes.new('ShaderNodeTexNoise')
    n.inputs['Scale'].default_value = 1.1
    n.inputs['Detail'].default_value = 9
    n.inputs['Roughness'].default_value = 0.58
    n.inputs['Distortion'].default_value = 0.35
    links.new(flat.outputs[0], n.inputs['Vector'])
    cover = nodes.new('ShaderNodeMapRange')
    cover.inputs['From Min'].default_value, cover.inputs['From Max'].default_value = 0.5, 0.8
    cover.inputs['To Max'].default_value = amount
    links.new(n.outputs['Fac'], cover.inputs['Value'])
    above = nodes.new('ShaderNodeMapRange')
    above.inputs['From Min'].default_value, above.inputs['From Max'].default_value = 0.01, 0.12
    links.new(split.outputs['Z'], above.inputs['Value'])
    both = nodes.new('ShaderNodeMath')
    both.operation = 'MULTIPLY'
    links.new(cover.outputs[0], both.inputs[0])
    links.new(above.outputs[0], both.inputs[1])
    mix = nodes.new('ShaderNodeMixRGB')
    links.new(both.outputs[0], mix.inputs[0])
    links.new(clear, mix.inputs[1])
    mix.inputs[2].default_value = (4.2, 3.9, 3.6, 1)
    return mix.outputs[0]


def dusk(strength=0.8, low='#FF9A5A', middle='#6A6A9A', high='#141C38', exposure=0.0):
    """The quarter of an hour after sunset."""
    backdrop(low, high, strength)
    ramp = next(
        n for n in bpy.context.scene.world.node_tree.nodes if n.type == 'VALTORGB'
    ).color_ramp
    haze('#7D5766', 40, 500, 0.9)
    ramp.interpolation = 'B_SPLINE'
    ramp.elements[0].position = 0
    ramp.elements.new(0.16).color = (*rgb(middle), 1)
    bpy.context.scene.view_settings.exposure = exposure


def sunset(
    turn=0,
    elevation=6,
    strength=1.0,
    low='#FFB765',
    middle='#F2935F',
    high='#4E74A8',
    air='#E9A066',
    exposure=0.0,
):
    """A low sun in the picture; `turn` is its angle from +y, clockwise."""
    dusk(strength, low, middle, high, exposure)
    haze(air, 30, 900, 0.85)
    a, e = math.radians(turn), math.radians(elevation)
    at = Vector((math.sin(a) * math.cos(e), math.cos(a) * math.cos(e), math.sin(e)))
    lamp(at * 100, (0, 0, 0), 4.5, 1.5, '#FFB878', 'SUN')
    disc = ball(at * 2600, 75, mat('#FFE9BC', glow=9))
    disc['far'] = True
    disc.visible_shadow = disc.visible_diffuse = disc.visible_glossy = False


def backdrop(low, high, strength=1.0):
    """A plain gradient all around, `low` at the horizon and `high` overhead."""
    world = bpy.data.worlds.new('w')
    bpy.context.scene.world = world
    world.use_nodes = True
    nodes, links = world.node_tree.nodes, world.node_tree.links
    where = nodes.new('ShaderNodeTexCoord')
    split = nodes.new('ShaderNodeSeparateXYZ')
    ramp = nodes.new('ShaderNodeValToRGB')
    ramp.color_ramp.elements[0].color, ramp.color_ramp.elements[1].color = (*rgb(low), 1), (
        *rgb(high),
        1,
    )
    ramp.color_ramp.elements[1].position = 0.45
    links.new(where.outputs['Generated'], split.inputs[0])
    links.new(split.outputs['Z'], ramp.inputs['Fac'])
    links.new(ramp.outputs['Color'], nodes['Background'].inputs['Color'])
    nodes['Background'].inputs['Strength'].default_value = strength


def lamp(at, to, power, size=1.0, color='#FFFFFF', kind='AREA', spread=None):
    data = bpy.data.lights.new('l', kind)
    data.energy = power
    data.color = rgb(color)
    if kind == 'AREA':
        data.size = size
        if spread:
            data.spread = math.radians(spread)
    elif kind == 'SUN':
        data.angle = math.radians(size)
    else:
        data.shadow_soft_size = size
    if kind == 'SPOT':
        data.spot_size = math.radians(spread or 60)
        data.spot_blend = 0.6
    o = bpy.data.objects.new('l', data)
    o.location = at
    o.rotation_euler = (Vector(to) - Vector(at)).to_track_quat('-Z', 'Y').to_euler()
    bpy.context.collection.objects.link(o)
    return o


def camera(at, to, lens=35, focus=None, stop=None, shift=0):
    data = bpy.data.cameras.new('c')
    data.lens = lens
    data.shift_y = shift
    data.clip_end = 5000
    if stop:
        data.dof.use_dof = True
        data.dof.focus_distance = (Vector(focus or to) - Vector(at)).length
        data.dof.aperture_fstop = stop
    o = bpy.data.objects.new('c', data)
    o.location = at
    o.rotation_euler = (Vector(to) - Vector(at)).to_track_quat('-Z', 'Y').to_euler()
    bpy.context.collection.objects.link(o)
    bpy.context.scene.camera = o


_air = {}


def haze(color, start, depth, amount=0.85):
    """Lets distance fade into `color`, as warm or damp air does."""
    _air.update(color=color, start=start, depth=depth, amount=amount)


def _fade(m):
    nodes, links = m.node_tree.nodes, m.node_tree.links
    out = next(n for n in nodes if n.type == 'OUTPUT_MATERIAL')
    surface = out.inputs['Surface'].links[0].from_socket
    reach = nodes.new('ShaderNodeMapRange')
    reach.inputs['From Min'].default_value = _air['start']
    reach.inputs['From Max'].default_value = _air['start'] + _air['depth']
    reach.inputs['To Max'].default_value = _air['amount']
    reach.interpolation_type = 'SMOOTHERSTEP'
    links.new(nodes.new('ShaderNodeCameraData').outputs['View Distance'], reach.inputs['Value'])
    glow = nodes.new('ShaderNodeEmission')
    glow.inputs['Color'].default_value = (*rgb(_air['color']), 1)
    mix = nodes.new('ShaderNodeMixShader')
    links.new(reach.outputs[0], mix.inputs[0])
    links.new(surface, mix.inputs[1])
    links.new(glow.outputs[0], mix.inputs[2])
    links.new(mix.outputs[0], out.inputs['Surface'])


def render(path):
    """Renders to `path`, with the grain taken out."""
    if _air:
        far = {o.active_material for o in bpy.data.objects if o.get('far')}
        for m in bpy.data.materials:
            if m not in far:
                _fade(m)
    scene = bpy.context.scene
    scene.view_layers[0].cycles.denoising_store_passes = True
    scene.use_nodes = True
    nodes, links = scene.node_tree.nodes, scene.node_tree.links
    layers = next(n for n in nodes if n.type == 'R_LAYERS')
    files = nodes.new('CompositorNodeOutputFile')
    files.base_path = path + '.passes'
    files.format.file_format, files.format.color_depth = 'OPEN_EXR', '32'
    files.format.color_mode = 'RGBA'
    files.file_slots.clear()
    passes = {'image': 'Image', 'albedo': 'Denoising Albedo', 'normal': 'Denoising Normal'}
    for name, output in passes.items():
        files.file_slots.new(name)
        links.new(layers.outputs[output], files.inputs[name])
    scene.render.filepath = path
    bpy.ops.render.render(write_still=False)

    read = {}
    for name in passes:
        file = f'{files.base_path}/{name}{scene.frame_current:04d}.exr'
        image = bpy.data.images.load(file)
        width, height = image.size
        pixels = np.empty(width * height * 4, np.float32)
        image.pixels.foreach_get(pixels)
        read[name] = pixels.reshape(height, width, 4)
    clean = read['image'].copy()
    clean[..., :3] = _smooth(
        read['image'][..., :3], read['albedo'][..., :3], read['normal'][..., :3]
    )
    result = bpy.data.images.new('result', width, height, alpha=True, float_buffer=True)
    result.pixels.foreach_set(clean.ravel())
    scene.render.image_settings.file_format = 'PNG'
    result.save_render(path, scene=scene)
    shutil.rmtree(files.base_path)


def _smooth(image, albedo, normal, passes=4):
    """Evens out the light on each surface, and stops where colour or direction changes."""
    albedo = np.clip(albedo, 0, 4)
    base = albedo + 0.05
    light = np.log1p(np.clip(image, 0, 60) / base)
    for step in (2**i for i in range(passes)):
        total, weight = np.zeros_like(light), np.zeros(light.shape[:2] + (1,), np.float32)
        tone = 0.55 / (1 + step * 0.5)
        for dy in (-2, -1, 0, 1, 2):
            for dx in (-2, -1, 0, 1, 2):
                move = lambda a: np.roll(a, (dy * step, dx * step), (0, 1))
                other = move(light)
                w = np.exp(
                    -((move(albedo) - albedo) ** 2).sum(-1) / 0.006
                    - ((move(normal) - normal) ** 2).sum(-1) / 0.12
                    - ((other - light) ** 2).sum(-1) / tone**2
                    - (dx * dx + dy * dy) / 6
                )[..., None]
                total += other * w
                weight += w
        light = total / weight
    return np.expm1(light) * base


# Plants


def _frond(length=3.0):
    verts, faces = [], []
    steps = 34

    def spine(t):
        return Vector((length * t * (1 - 0.12 * t), 0, length * (0.5 * t - 0.95 * t * t)))

    for i in range(2, steps):
        t = i / steps
        p, q = spine(t), spine(t + 0.6 / steps)
        reach = 0.75 * math.sin(math.pi * min(1, t * 0.85 + 0.12)) ** 0.7 * length / 3
        for side in (-1, 1):
            tip = p + Vector((0.35 * reach, side * reach * 0.9, -0.45 * reach))
            k = len(verts)
            verts += [p, q, tip]
            faces.append((k, k + 1, k + 2))
    for i in range(steps):
        p, q = spine(i / steps), spine((i + 1) / steps)
        k = len(verts)
        w = Vector((0, 0.025 * (1.2 - i / steps), 0))
        verts += [p - w, q - w, q + w, p + w]
        faces.append((k, k + 1, k + 2, k + 3))
    return mesh_of(verts, faces)


def palm(x, y, height=6.0, z=0, lean=None, size=1.0):
    if 'frond' not in _meshes:
        _meshes['frond'] = [_frond(), _frond(2.7)]
        greens = [mat('#5E7F35', 0.5), mat('#7C9440', 0.5)]
        for mesh, green in zip(_meshes['frond'], greens):
            mesh.materials.append(green)
    lean = random.uniform(-0.8, 0.8) if lean is None else lean
    side = random.uniform(-0.4, 0.4)
    rings, k = 22, 12
    verts, faces = [], []
    for i in range(rings + 1):
        t = i / rings
        r = (0.2 - 0.07 * t + (0.05 if i == 0 else 0) + 0.018 * (i % 2)) * size
        c = (lean * t * t, side * t * t, height * t)
        for j in range(k):
            a = 2 * math.pi * j / k
            verts.append((c[0] + r * math.cos(a), c[1] + r * math.sin(a), c[2]))
            if i < rings:
                faces.append(
                    (i * k + j, i * k + (j + 1) % k, (i + 1) * k + (j + 1) % k, (i + 1) * k + j)
                )
    put(mesh_of(verts, faces), mat('#8A7051', 0.9, vary=(9, 0.5)), (x, y, z), smooth=True)
    top = (x + lean, y + side, z + height - 0.05)
    n = 26
    for i in range(n):
        ring_ = i / n
        pitch = -62 + 95 * ring_ + random.uniform(-8, 8)
        put(
            _meshes['frond'][i % 2],
            None,
            top,
            (random.uniform(-12, 12), pitch, i * 137.5),
            size * random.uniform(0.85, 1.1),
        )


def _leaves(clusters, count, leaf, spread_normals=0.5):
    verts, faces = [], []
    weights = np.array([c[3] ** 2 for c in clusters], float)
    picks = np.random.choice(len(clusters), count, p=weights / weights.sum())
    for i in picks:
        cx, cy, cz, r, squash = clusters[i]
        d = Vector(np.random.normal(size=3)).normalized()
        p = Vector((cx, cy, cz)) + Vector((d.x, d.y, d.z * squash)) * r * random.uniform(0.72, 1.05)
        n = (d + Vector(np.random.normal(size=3)) * spread_normals).normalized()
        a = n.orthogonal().normalized() * leaf * random.uniform(0.6, 1.2)
        b = n.cross(a).normalized() * leaf * 0.55
        k = len(verts)
        verts += [p - a, p - b, p + a, p + b]
        faces.append((k, k + 1, k + 2, k + 3))
    return mesh_of(verts, faces)


def tree(x, y, height=5.0, kind='round', z=0, green=None):
    """Broad trees of a garden (`round`), the flat umbrella of the savannah (`acacia`), or a `hedge` ball."""
    key = (kind, random.randrange(3), green)
    if key not in _meshes:
        if kind == 'acacia':
            clusters = [
                (
                    random.uniform(-0.42, 0.42),
                    random.uniform(-0.42, 0.42),
                    0.93 + random.uniform(-0.04, 0.04),
                    random.uniform(0.14, 0.24),
                    0.22,
                )
                for _ in range(16)
            ]
            mesh = _leaves(clusters, 9000, 0.011)
            color, second = green or '#6F7D36', '#4B5A28'
        elif kind == 'hedge':
            mesh = _leaves([(0, 0, 0.5, 0.5, 1)], 5000, 0.035)
            color, second = green or '#4E7032', '#35511F'
        else:
            clusters = [
                (
                    random.uniform(-0.22, 0.22),
                    random.uniform(-0.22, 0.22),
                    random.uniform(0.5, 0.85),
                    random.uniform(0.13, 0.22),
                    0.85,
                )
                for _ in range(16)
            ]
            mesh = _leaves(clusters, 13000, 0.012)
            color, second = green or '#587C34', '#33521E'
        mesh.materials.append(mat(color, 0.55, vary=(3, 0.5), second=second))
        _meshes[key] = mesh
    put(_meshes[key], None, (x, y, z), (0, 0, random.uniform(0, 360)), height)
    if kind == 'hedge':
        return
    bark = mat('#6B5640', 0.9, vary=(8, 0.5))
    fork = height * (0.55 if kind == 'acacia' else 0.42)
    tube((x, y, z), (x, y, z + fork), height * 0.028, bark, height * 0.019, 10)
    for i in range(5):
        a = i * 1.26 + random.uniform(-0.3, 0.3)
        reach = height * (0.36 if kind == 'acacia' else 0.17)
        tube(
            (x, y, z + fork * 0.97),
            (
                x + reach * math.cos(a),
                y + reach * math.sin(a),
                z + height * (0.92 if kind == 'acacia' else 0.7),
            ),
            height * 0.013,
            bark,
            height * 0.006,
            8,
        )


def grass(x, y, w, d, count=30000, height=0.09, color='#6C9A3B', z=0):
    """Single blades; for the ground right before the camera."""
    # thin towards the edges, so that no border shows
    px, py = x + w * np.random.beta(2.2, 2.2, count), y + d * np.random.beta(1.3, 2.6, count)
    a, h = np.random.uniform(0, 2 * np.pi, count), height * np.random.uniform(0.5, 1.2, count)
    lean = np.random.normal(0, 0.35, (count, 2)) * h[:, None]
    wide = height * 0.07
    v = np.zeros((count, 3, 3))
    v[:, 0] = np.stack([px - wide * np.cos(a), py - wide * np.sin(a), np.full(count, z)], 1)
    v[:, 1] = np.stack([px + wide * np.cos(a), py + wide * np.sin(a), np.full(count, z)], 1)
    v[:, 2] = np.stack([px + lean[:, 0], py + lean[:, 1], z + h], 1)
    mesh = bpy.data.meshes.new('g')
    mesh.vertices.add(count * 3)
    mesh.vertices.foreach_set('co', v.ravel())
    mesh.loops.add(count * 3)
    mesh.loops.foreach_set('vertex_index', np.arange(count * 3))
    mesh.polygons.add(count)
    mesh.polygons.foreach_set('loop_start', np.arange(0, count * 3, 3))
    mesh.polygons.foreach_set('loop_total', np.full(count, 3))
    mesh.update()
    return put(mesh, mat(color, 0.5, vary=(1.5, 0.4)))


# Water


def water(x, y, w, d, z=0, floor='#2FB7C4', deep='#0C7F97', wave=1.6, strength=0.12, tiles=True):
    """A lit pool: pale tiles with moving light under a clear, rippled surface."""
    m = bpy.data.materials.new('pool')
    m.use_nodes = True
    nodes, links = m.node_tree.nodes, m.node_tree.links
    p = nodes['Principled BSDF'].inputs
    where = nodes.new('ShaderNodeTexCoord').outputs['Object']
    warp = nodes.new('ShaderNodeTexNoise')
    warp.inputs['Scale'].default_value = 0.9
    links.new(where, warp.inputs['Vector'])
    add = nodes.new('ShaderNodeVectorMath')
    add.operation = 'MULTIPLY_ADD'
    add.inputs[1].default_value = (0.9, 0.9, 0.9)
    links.new(warp.outputs['Color'], add.inputs[0])
    links.new(where, add.inputs[2])
    cells = nodes.new('ShaderNodeTexVoronoi')
    cells.feature = 'SMOOTH_F1'
    cells.inputs['Scale'].default_value = 1.5
    cells.inputs['Smoothness'].default_value = 0.35
    links.new(add.outputs[0], cells.inputs['Vector'])
    light = nodes.new('ShaderNodeValToRGB')
    light.color_ramp.elements[0].color, light.color_ramp.elements[1].color = (*rgb(deep), 1), (
        *rgb(floor),
        1,
    )
    light.color_ramp.elements[0].position, light.color_ramp.elements[1].position = 0.05, 0.55
    bright = light.color_ramp.elements.new(0.78)
    bright.color = (*[min(1, c * 1.5 + 0.12) for c in rgb(floor)], 1)
    links.new(cells.outputs['Distance'], light.inputs['Fac'])
    links.new(light.outputs['Color'], p['Base Color'])
    p['Roughness'].default_value = 0.05
    p['Specular'].default_value = 0.6
    p['Clearcoat'].default_value = 1
    ripple = nodes.new('ShaderNodeTexNoise')
    ripple.inputs['Scale'].default_value = wave
    ripple.inputs['Detail'].default_value = 3
    ripple.inputs['Distortion'].default_value = 0.8
    links.new(where, ripple.inputs['Vector'])
    b = nodes.new('ShaderNodeBump')
    b.inputs['Strength'].default_value = strength
    b.inputs['Distance'].default_value = 0.5
    links.new(ripple.outputs['Fac'], b.inputs['Height'])
    links.new(b.outputs['Normal'], p['Normal'])
    links.new(b.outputs['Normal'], p['Clearcoat Normal'])
    return rect(x, y, w, d, z, m)


# People

POSES = {
    # joints in metres: x to the person's left, y forward, z up
    'stand': dict(
        lh=(0.28, 0.05, 0.82),
        rh=(-0.28, 0.05, 0.82),
        le=(0.27, -0.03, 1.1),
        re=(-0.27, -0.03, 1.1),
        lk=(0.1, 0.02, 0.5),
        rk=(-0.1, 0.02, 0.5),
        lf=(0.12, 0, 0.06),
        rf=(-0.12, 0, 0.06),
    ),
    'run': dict(
        lh=(0.2, 0.42, 1.22),
        rh=(-0.24, -0.3, 1.02),
        le=(0.27, 0.16, 1.08),
        re=(-0.28, -0.28, 1.24),
        lk=(0.1, -0.1, 0.5),
        rk=(-0.1, 0.42, 0.72),
        lf=(0.1, -0.52, 0.42),
        rf=(-0.1, 0.4, 0.25),
        lean=0.12,
    ),
    'serve': dict(
        lh=(0.2, 0.3, 1.95),
        rh=(-0.38, -0.12, 1.72),
        le=(0.26, 0.18, 1.62),
        re=(-0.42, -0.16, 1.42),
        lk=(0.14, 0.12, 0.5),
        rk=(-0.14, -0.02, 0.5),
        lf=(0.16, 0.1, 0.06),
        rf=(-0.18, -0.28, 0.1),
        lean=-0.04,
    ),
    'hit': dict(
        lh=(0.4, 0.35, 1.2),
        rh=(-0.62, 0.35, 1.1),
        le=(0.38, 0.12, 1.15),
        re=(-0.45, 0.12, 1.2),
        lk=(0.24, 0.2, 0.5),
        rk=(-0.2, 0.02, 0.48),
        lf=(0.3, 0.12, 0.06),
        rf=(-0.32, -0.22, 0.08),
        lean=0.12,
        drop=0.08,
    ),
    'cheer': dict(
        lh=(0.42, 0.05, 1.98),
        rh=(-0.42, 0.05, 1.98),
        le=(0.4, 0.02, 1.65),
        re=(-0.4, 0.02, 1.65),
        lk=(0.12, 0.03, 0.5),
        rk=(-0.12, 0.03, 0.5),
        lf=(0.16, 0, 0.06),
        rf=(-0.16, 0, 0.06),
    ),
    'sit': dict(
        lh=(0.2, 0.4, 0.95),
        rh=(-0.2, 0.4, 0.95),
        le=(0.28, 0.1, 1.0),
        re=(-0.28, 0.1, 1.0),
        lk=(0.12, 0.46, 0.86),
        rk=(-0.12, 0.46, 0.86),
        lf=(0.12, 0.5, 0.42),
        rf=(-0.12, 0.5, 0.42),
    ),
    'kick': dict(
        lh=(0.5, 0.12, 1.25),
        rh=(-0.45, -0.3, 1.15),
        le=(0.42, 0.02, 1.25),
        re=(-0.36, -0.16, 1.2),
        lk=(0.1, 0.02, 0.5),
        rk=(-0.12, 0.38, 0.66),
        lf=(0.12, -0.04, 0.06),
        rf=(-0.12, 0.72, 0.4),
        lean=-0.06,
    ),
    'jump': dict(
        lh=(0.18, 0.2, 2.1),
        rh=(-0.25, 0.18, 2.2),
        le=(0.27, 0.12, 1.75),
        re=(-0.3, 0.1, 1.78),
        lk=(0.14, 0.12, 0.55),
        rk=(-0.14, -0.05, 0.5),
        lf=(0.14, -0.28, 0.3),
        rf=(-0.14, -0.42, 0.25),
        lean=0.04,
    ),
    'guard': dict(
        lh=(0.14, 0.42, 1.35),
        rh=(-0.12, 0.28, 1.3),
        le=(0.27, 0.16, 1.12),
        re=(-0.28, 0.05, 1.1),
        lk=(0.14, 0.28, 0.5),
        rk=(-0.16, -0.08, 0.5),
        lf=(0.14, 0.28, 0.06),
        rf=(-0.2, -0.38, 0.06),
        drop=0.06,
    ),
    'kickhigh': dict(
        lh=(0.18, 0.22, 1.3),
        rh=(-0.3, -0.15, 1.15),
        le=(0.3, 0.02, 1.15),
        re=(-0.32, -0.1, 1.2),
        lk=(0.1, 0, 0.5),
        rk=(-0.14, 0.4, 1.15),
        lf=(0.12, -0.05, 0.06),
        rf=(-0.14, 0.8, 1.5),
        lean=-0.2,
    ),
}


def limbs(chains, m, voxel=0.018, smooth=6):
    """One smooth body out of tapered round limbs [(a, b, ra, rb), …]."""
    bm = bmesh.new()
    for a, b, ra, rb in chains:
        a, b = Vector(a), Vector(b)
        n = max(2, int((b - a).length / (min(ra, rb) * 0.35)) + 1)
        for i in range(n):
            t = i / (n - 1)
            made = bmesh.ops.create_icosphere(
                bm, subdivisions=4 if max(ra, rb) > 0.3 else 2, radius=ra + (rb - ra) * t
            )
            bmesh.ops.translate(bm, vec=a.lerp(b, t), verts=made['verts'])
    mesh = bpy.data.meshes.new('limbs')
    bm.to_mesh(mesh)
    bm.free()
    o = put(mesh, m)
    remesh = o.modifiers.new('r', 'REMESH')
    remesh.mode, remesh.voxel_size, remesh.use_smooth_shade = 'VOXEL', voxel, True
    relax = o.modifiers.new('s', 'SMOOTH')
    relax.iterations, relax.factor = smooth, 0.6
    return o


def person(
    at,
    face=0,
    pose='stand',
    shirt=YELLOW,
    shorts=INK,
    skin='#A9714B',
    hair='#1C1512',
    size=1.0,
    legs=None,
    long_hair=False,
    shoes='#F4F4F4',
    scarf=None,
):
    """`face` is the compass angle the person looks to (0 = along +y). `legs` colours long trousers."""
    j = POSES[pose] if isinstance(pose, str) else pose
    lean, drop = j.get('lean', 0), -j.get('drop', 0)
    hip, chest = Vector((0, 0, 0.98 + drop)), Vector((0, lean, 1.34 + drop))
    neck, skull = Vector((0, lean * 1.15 + 0.01, 1.5 + drop)), Vector(
        (0, lean * 1.3 + 0.03, 1.66 + drop)
    )
    ls, rs = chest + Vector((0.19, 0, 0.06)), chest + Vector((-0.19, 0, 0.06))
    lhip, rhip = hip + Vector((0.095, 0, -0.04)), hip + Vector((-0.095, 0, -0.04))
    g = {k: Vector(v) for k, v in j.items() if isinstance(v, tuple)}
    lo, hi = ls.lerp(g['le'], 0.55), rs.lerp(g['re'], 0.55)
    tone = mat(skin, 0.5)
    parts = [
        limbs(
            [
                (lhip + Vector((-0.02, 0, 0.1)), rhip + Vector((0.02, 0, 0.1)), 0.118, 0.118),
                (hip + Vector((0, 0, 0.1)), chest, 0.13, 0.148),
                (ls, rs, 0.085, 0.085),
                (chest, neck, 0.12, 0.06),
                (ls, lo, 0.075, 0.066),
                (rs, hi, 0.075, 0.066),
            ],
            mat(shirt, 0.75, sheen=0.3),
        ),
        limbs(
            [
                (lhip + Vector((0, 0, 0.03)), rhip + Vector((0, 0, 0.03)), 0.112, 0.112),
                (lhip, lhip.lerp(g['lk'], 0.62), 0.098, 0.088),
                (rhip, rhip.lerp(g['rk'], 0.62), 0.098, 0.088),
            ],
            mat(shorts, 0.75, sheen=0.3),
        ),
        limbs(
            [
                (neck - Vector((0, 0, 0.06)), skull - Vector((0, 0, 0.05)), 0.055, 0.055),
                (skull, skull + Vector((0, 0.012, 0.03)), 0.098, 0.102),
                (skull + Vector((0, 0.05, -0.05)), skull + Vector((0, 0.03, -0.02)), 0.06, 0.07),
                (lo, g['le'], 0.047, 0.043),
                (g['le'], g['lh'], 0.042, 0.03),
                (g['lh'], g['lh'] + (g['lh'] - g['le']).normalized() * 0.07, 0.037, 0.03),
                (hi, g['re'], 0.047, 0.043),
                (g['re'], g['rh'], 0.042, 0.03),
                (g['rh'], g['rh'] + (g['rh'] - g['re']).normalized() * 0.07, 0.037, 0.03),
            ],
            tone,
            0.014,
            4,
        ),
        limbs(
            [
                (lhip.lerp(g['lk'], 0.5), g['lk'], 0.076, 0.058),
                (g['lk'], g['lf'], 0.06, 0.036),
                (rhip.lerp(g['rk'], 0.5), g['rk'], 0.076, 0.058),
                (g['rk'], g['rf'], 0.06, 0.036),
            ],
            mat(legs, 0.75, sheen=0.3) if legs else tone,
            0.016,
            4,
        ),
        limbs(
            [
                (
                    g['lf'] + Vector((0, -0.03, -0.02)),
                    g['lf'] + Vector((0, 0.14, -0.03)),
                    0.045,
                    0.036,
                ),
                (
                    g['rf'] + Vector((0, -0.03, -0.02)),
                    g['rf'] + Vector((0, 0.14, -0.03)),
                    0.045,
                    0.036,
                ),
            ],
            shoes,
            0.014,
            3,
        ),
    ]
    cover = scarf or hair
    head = [(skull + Vector((0, -0.022, 0.035)), skull + Vector((0, 0.012, 0.052)), 0.104, 0.1)]
    if long_hair or scarf:
        head += [(skull + Vector((0, -0.06, 0)), neck + Vector((0, -0.09, -0.06)), 0.085, 0.06)]
    if scarf:
        head += [(neck + Vector((0, 0.02, -0.03)), neck + Vector((0, -0.02, 0.02)), 0.09, 0.09)]
    parts.append(limbs(head, mat(cover, 0.7, sheen=0.2), 0.014, 4))
    root = bpy.data.objects.new('p', None)
    bpy.context.collection.objects.link(root)
    for part in parts:
        part.parent = root
    root.location = at
    root.rotation_euler = (0, 0, math.radians(-face))
    root.scale = (size,) * 3
    return root


# Club furniture


def parasol(x, y, z=0, color=YELLOW, r=1.5, h=2.5):
    tube((x, y, z), (x, y, z + h), 0.03, '#E9E4DA')
    k = 8
    verts = [(0, 0, 0.45)] + [
        (r * math.cos(2 * math.pi * i / k), r * math.sin(2 * math.pi * i / k), 0) for i in range(k)
    ]
    put(
        mesh_of(verts, [(0, 1 + i, 1 + (i + 1) % k) for i in range(k)]),
        mat(color, 0.8),
        (x, y, z + h - 0.4),
        (0, 0, 22.5),
    )
    low = [(a * 1.0, b * 1.0, c - 0.16 if i else c) for i, (a, b, c) in enumerate(verts)]
    put(
        mesh_of(verts[1:] + low[1:], [(i, (i + 1) % k, k + (i + 1) % k, k + i) for i in range(k)]),
        mat(color, 0.8),
        (x, y, z + h - 0.4),
        (0, 0, 22.5),
    )


def lounger(x, y, turn=0, z=0, towel=None):
    c, s = math.cos(math.radians(turn)), math.sin(math.radians(turn))
    at = lambda a, b, h: (x + a * c - b * s, y + a * s + b * c, z + h)
    white = mat('#F2EEE6', 0.6)
    box(at(0, 0, 0.28), (0.68, 1.35, 0.09), white, (0, 0, turn), 0.03)
    box(at(0, 0.93, 0.33), (0.68, 0.78, 0.08), white, (38, 0, turn), 0.03)
    for a in (-0.27, 0.27):
        for b in (-0.55, 0.6):
            tube(at(a, b, 0), at(a, b, 0.3), 0.025, '#B99A6E')
    if towel:
        box(at(0, -0.1, 0.365), (0.6, 1.0, 0.025), mat(towel, 0.9, sheen=0.5), (0, 0, turn), 0.01)


def lines(segments, width, z, m, at=(0, 0)):
    """Painted lines: each segment is (x1, y1, x2, y2), along an axis."""
    for x1, y1, x2, y2 in segments:
        x, y = min(x1, x2) - width / 2 + at[0], min(y1, y2) - width / 2 + at[1]
        rect(x, y, abs(x2 - x1) + width, abs(y2 - y1) + width, z, m)


def net(x, y, length, height, z=0, turn=0, post=True):
    """A tennis-like net along x, centred on (x, y)."""
    c, s = math.cos(math.radians(turn)), math.sin(math.radians(turn))
    at = lambda a, h: (x + a * c, y + a * s, z + h)
    half = length / 2
    cord = mat('#1B1B1B', 0.8)
    n = int(length / 0.11)
    for i in range(n + 1):
        a = -half + length * i / n
        tube(at(a, 0.02), at(a, height), 0.004, cord, segments=4)
    for i in range(int(height / 0.09)):
        tube(at(-half, 0.06 + i * 0.09), at(half, 0.06 + i * 0.09), 0.004, cord, segments=4)
    tube(at(-half, height), at(half, height), 0.035, '#F7F7F7', segments=8)
    if post:
        for a in (-half, half):
            tube(at(a, 0), at(a, height + 0.08), 0.045, INK)


def floodlight(x, y, height=14, to=(0, 0, 0), power=6000, z=0):
    mast = mat('#5A5F66', 0.4, 0.7)
    tube((x, y, z), (x, y, z + height), 0.16, mast, 0.09)
    aim = Vector(to) - Vector((x, y, z + height))
    turn = math.degrees(math.atan2(aim.y, aim.x)) - 90
    c, s = math.cos(math.radians(turn)), math.sin(math.radians(turn))
    for row in range(2):
        for i in range(4):
            a = (i - 1.5) * 0.75
            at = (x + a * c, y + a * s, z + height - 0.2 + row * 0.62)
            box(at, (0.62, 0.22, 0.5), mat('#2A2C30', 0.5), (-25, 0, turn), 0.03)
            box(
                (at[0] - s * 0.13, at[1] + c * 0.13, at[2] + 0.02),
                (0.54, 0.04, 0.42),
                mat('#FFF3D6', glow=28),
                (-25, 0, turn),
                0,
            )
    if power:
        lamp((x - s * 0.6, y + c * 0.6, z + height), to, power, 2.0, '#FFF0D2')


def emblem(at, size, m, depth=0.12, turn=(90, 0, 0)):
    """The club's mark as a solid, `size` high."""

    def arc(p, c1, c2, q, n=24):
        p, c1, c2, q = map(Vector, (p, c1, c2, q))
        return [
            (1 - t) ** 3 * p + 3 * (1 - t) ** 2 * t * c1 + 3 * (1 - t) * t * t * c2 + t**3 * q
            for t in [i / n for i in range(n)]
        ]

    body = (
        arc((3, 8), (9, 23), (25, 33), (50, 33))
        + arc((50, 33), (75, 33), (91, 23), (97, 8))
        + arc((97, 8), (100, 35), (85, 50.5), (61.5, 55))
        + [Vector((61.5, 55)), Vector((57, 98)), Vector((43, 98)), Vector((38.5, 55))]
        + arc((38.5, 55), (15, 50.5), (0, 35), (3, 8))
    )
    disc = [
        Vector((50 + 13.5 * math.cos(a), 13.5 + 13.5 * math.sin(a)))
        for a in np.linspace(0, 2 * math.pi, 48, endpoint=False)
    ]
    curve = bpy.data.curves.new('e', 'CURVE')
    curve.dimensions, curve.fill_mode = '2D', 'BOTH'
    curve.extrude, curve.bevel_depth, curve.bevel_resolution = depth / 2 / size * 100, 1.2, 3
    for outline in (body, disc):
        s = curve.splines.new('POLY')
        s.points.add(len(outline) - 1)
        for point, v in zip(s.points, outline):
            point.co = (v[0] - 50, 50 - v[1], 0, 1)
        s.use_cyclic_u = True
    curve.materials.append(as_material(m))
    o = bpy.data.objects.new('e', curve)
    o.location, o.rotation_euler, o.scale = at, [math.radians(a) for a in turn], (size / 100,) * 3
    bpy.context.collection.objects.link(o)
    return o

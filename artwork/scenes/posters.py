"""Scenes taken upright, to fill a phone's page."""
import bpy
import grounds
import sports
import table
import things

SCENES = {}


def upright(module, name, widen=1.0, aside=0.0):
    """Takes a module's scene from the same place; `widen` shows more of it, `aside` turns to the right."""
    build, _width, _height, samples, options = module.SCENES[name]

    def take():
        build()
        lens = bpy.context.scene.camera.data
        lens.lens /= widen
        lens.shift_x += aside

    SCENES[f'{name}-upright'] = (take, 900, 1800, samples, options)


upright(grounds, 'pool-night')
upright(sports, 'padel')
upright(sports, 'kids-football', widen=1.1, aside=-0.05)
upright(sports, 'kids-swimming')
upright(table, 'restaurant-terrace', widen=1.1, aside=0.05)
upright(things, 'gifts', widen=1.25)
upright(things, 'offer-travel', widen=1.3)

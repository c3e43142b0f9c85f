"""Solids that melt into each other, and turning of whole groups. Lies under kit.py's folder."""
from kit import *


def clay(parts, material, voxel=0.03, smooth=8):
    """Melts solids into one soft shape."""
    OPS.object.select_all(action="DESELECT")
    for part in parts:
        part.select_set(True)
    bpy.context.view_layer.objects.active = parts[0]
    OPS.object.join()
    made = bpy.context.object
    melt = made.modifiers.new("melt", "REMESH")
    melt.mode, melt.voxel_size, melt.use_smooth_shade = "VOXEL", voxel, True
    soft = made.modifiers.new("soft", "SMOOTH")
    soft.factor, soft.iterations = 0.6, smooth
    made.data.materials.clear()
    made.data.materials.append(mat(material) if isinstance(material, str) else material)
    return made


def turn_all(turn, at=(0, 0, 0), move=(0, 0, 0), only=None, order="XYZ"):
    """Turns all that was made so far, or the given solids, around a point."""
    OPS.object.empty_add(location=at)
    pivot = bpy.context.object
    bpy.context.view_layer.update()
    for made in only or [o for o in SCENE.objects if o.type == "MESH" and not o.parent]:
        made.parent = pivot
        made.matrix_parent_inverse = pivot.matrix_world.inverted()
    pivot.rotation_mode = order
    pivot.rotation_euler = [radians(angle) for angle in turn]
    pivot.location = [a + b for a, b in zip(at, move)]
    return pivot


def turn_rest(turn, at, move):
    """Turns everything, whether it hangs on a pivot or not."""
    OPS.object.empty_add(location=at)
    pivot = bpy.context.object
    bpy.context.view_layer.update()
    for made in [o for o in SCENE.objects if not o.parent and o is not pivot]:
        made.parent = pivot
        made.matrix_parent_inverse = pivot.matrix_world.inverted()
    pivot.rotation_euler = [radians(angle) for angle in turn]
    pivot.location = [a + b for a, b in zip(at, move)]

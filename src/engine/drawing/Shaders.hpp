/*
 * Holds the GLSL source of the two stages that turn one packed quad into pixels. The vertex stage
 * gets a corner and two edge vectors and tells its four vertices apart by gl_VertexID, which must
 * run from 0 to 3: vertex 3 has at = (1, 1) and so lies at corner + right + up. Colours and style
 * come as integers and are unpacked from the lowest byte up; clip 2 starts at clips[6], since each
 * takes three rows. The fragment stage must declare the same outputs with the same types and the
 * same flat marks, or the program does not link.
 */
#pragma once

namespace engine {

// One program draws everything, so that pictures and letters that lie on one another still go in one draw
// call. The first line, with the version, is added when the card is known.
inline constexpr char VertexShader[] = R"(
layout(location = 0) in vec3 corner;
layout(location = 1) in vec3 right;
layout(location = 2) in vec3 up;
layout(location = 3) in vec4 region; // left, bottom, right, top
layout(location = 4) in uvec4 colors;
layout(location = 5) in uvec3 style; // replacement; slot, kind, clip, grey; additive
layout(location = 6) in vec2 shape;

uniform mat4 toScreen;
uniform vec4 clips[32 * 3]; // two rows into the clip's space, then half its size and its softness

out vec2 texturePoint;
out vec2 place; // in the quad, from its middle
out vec4 color;
out vec2 clipPoint;
flat out vec4 clipSize;
flat out vec4 replacement;
flat out ivec2 slotAndKind;
flat out vec2 greyAndAdditive;
flat out vec2 edge;

vec4 Unpack(uint bytes) {
    return vec4(bytes & 255u, bytes >> 8 & 255u, bytes >> 16 & 255u, bytes >> 24) / 255.0;
}

void main() {
    vec2 at = vec2(gl_VertexID & 1, gl_VertexID >> 1);
    vec4 world = vec4(corner + right * at.x + up * at.y, 1.0);
    gl_Position = toScreen * world;
    texturePoint = mix(region.xy, region.zw, at);
    place = at - 0.5;
    color = Unpack(colors[gl_VertexID]);
    color.rgb *= color.a;
    int clip = int(style.y >> 16 & 255u) * 3;
    clipPoint = vec2(dot(clips[clip], world), dot(clips[clip + 1], world));
    clipSize = clips[clip + 2];
    replacement = Unpack(style.x);
    slotAndKind = ivec2(style.y & 255u, style.y >> 8 & 255u);
    greyAndAdditive = vec2(float(style.y >> 24) / 255.0, uintBitsToFloat(style.z));
    edge = shape;
}
)";

// The vertex colour comes in already multiplied by its alpha, so each share scales all four
// components at once. For kind 1, edge holds a widening and a softness: a distance of 0.45 with
// edge.x = 0.05 lies on the moved edge and gives a share of 0.5. For other kinds it holds the
// start and length of an arc in turns, and a length of 1 skips the arc. Lowering only alpha at the
// end makes the pixel additive under premultiplied blending. Texel branches because some GLSL
// versions index sampler arrays by constants only.
inline constexpr char FragmentShader[] = R"(
precision highp float;
precision highp int;

in vec2 texturePoint;
in vec2 place;
in vec4 color;
in vec2 clipPoint;
flat in vec4 clipSize;
flat in vec4 replacement;
flat in ivec2 slotAndKind;
flat in vec2 greyAndAdditive;
flat in vec2 edge;

uniform sampler2D textures[4];
out vec4 result;

const float Turn = 6.2831853;
const vec3 Brightness = vec3(0.299, 0.587, 0.114);

vec4 Texel() {
    if (slotAndKind.x == 0)
        return texture(textures[0], texturePoint);
    if (slotAndKind.x == 1)
        return texture(textures[1], texturePoint);
    if (slotAndKind.x == 2)
        return texture(textures[2], texturePoint);
    return texture(textures[3], texturePoint);
}

// How much of the pixel a letter covers: its texture tells the distance from the edge.
float LetterShare(float distanceInside) {
    float slope = max(length(vec2(dFdx(distanceInside), dFdy(distanceInside))), 1e-4);
    float fade = max(slope, edge.y);
    return clamp((distanceInside - 0.5 + edge.x) / fade + 0.5, 0.0, 1.0);
}

// How much of the pixel lies in the part of a turn that shows.
float ArcShare() {
    float angle = fract(atan(place.x, place.y) / Turn - edge.x);
    float pixel = length(fwidth(place)) / (Turn * max(length(place), 1e-3));
    return clamp(min(angle, edge.y - angle) / pixel + 0.5, 0.0, 1.0);
}

float ClipShare() {
    vec2 inside = clipSize.xy - abs(clipPoint);
    vec2 share = clamp(inside / max(clipSize.zw, fwidth(clipPoint)), 0.0, 1.0);
    return share.x * share.y;
}

void main() {
    vec4 texel = Texel();
    if (slotAndKind.y == 1) {
        result = color * LetterShare(texel.r);
    } else {
        float light = max(texel.r, max(texel.g, texel.b));
        texel.rgb = mix(texel.rgb, replacement.rgb * light, replacement.a);
        result = texel * color;
        if (edge.y < 1.0)
            result *= ArcShare();
    }
    result *= ClipShare();
    result.rgb = mix(result.rgb, vec3(dot(result.rgb, Brightness)), greyAndAdditive.x);
    result.a *= 1.0 - greyAndAdditive.y;
}
)";

}

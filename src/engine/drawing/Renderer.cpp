/*
 * Draws a world's running drawables with OpenGL in a few instanced calls. Collect sorts the
 * drawables into _entries and has them write quads and batches into _list; DrawWorld then uploads
 * textures, sets the blending and lets Submit send the list. The shader program and buffers live
 * in Card. Everything but Collect's sorting and listing relies on a current OpenGL context, so the
 * renderer must be made after the window's context and go before it.
 */
#include "engine/drawing/Renderer.hpp"

#include "engine/drawing/Shaders.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/drawing/Textures.hpp"
#include "engine/scene/World.hpp"

#include <epoxy/gl.h>

#include <algorithm>
#include <cstddef>
#include <stdexcept>

namespace engine {

namespace {

unsigned Compile(unsigned kind, const char* source) {
    const char* version = epoxy_is_desktop_gl() ? "#version 330 core\n" : "#version 300 es\n";
    // The sources carry no version line of their own; it must come first, and it differs between
    // desktop and embedded OpenGL.
    const char* parts[] = {version, source};
    const unsigned shader = glCreateShader(kind);
    glShaderSource(shader, 2, parts, nullptr);
    glCompileShader(shader);
    int isCompiled = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &isCompiled);
    if (!isCompiled) {
        char reason[2000] = {};
        glGetShaderInfoLog(shader, sizeof reason, nullptr, reason);
        throw std::runtime_error(std::string("The graphics card refuses a shader: ") + reason);
    }
    return shader;
}

unsigned Link() {
    const unsigned program = glCreateProgram();
    for (const unsigned shader :
         {Compile(GL_VERTEX_SHADER, VertexShader), Compile(GL_FRAGMENT_SHADER, FragmentShader)}) {
        glAttachShader(program, shader);
        // Only marks the shader for deletion: being attached, it lasts as long as the program.
        glDeleteShader(shader);
    }
    glLinkProgram(program);
    int isLinked = 0;
    glGetProgramiv(program, GL_LINK_STATUS, &isLinked);
    if (!isLinked) {
        char reason[2000] = {};
        glGetProgramInfoLog(program, sizeof reason, nullptr, reason);
        throw std::runtime_error(std::string("The graphics card refuses the program: ") + reason);
    }
    return program;
}

// How the shader's inputs lie in a quad.
void PointAt(std::size_t firstQuad) {
    // Moves all inputs to a batch's first quad, because the instanced call has no parameter for a
    // first instance. The pointers refer to the buffer bound at that moment, so the quads' buffer
    // must be bound before.
    const auto at = [&](std::size_t offset) {
        return reinterpret_cast<const void*>(firstQuad * sizeof(Quad) + offset);
    };
    glVertexAttribPointer(0, 3, GL_FLOAT, GL_FALSE, sizeof(Quad), at(offsetof(Quad, Corner)));
    glVertexAttribPointer(1, 3, GL_FLOAT, GL_FALSE, sizeof(Quad), at(offsetof(Quad, Right)));
    glVertexAttribPointer(2, 3, GL_FLOAT, GL_FALSE, sizeof(Quad), at(offsetof(Quad, Up)));
    // Reads four floats from Left on, as inputs 5 and 6 read three integers from Replacement and
    // two floats from From. The order of Quad's members is therefore fixed.
    glVertexAttribPointer(3, 4, GL_FLOAT, GL_FALSE, sizeof(Quad), at(offsetof(Quad, Left)));
    glVertexAttribIPointer(4, 4, GL_UNSIGNED_INT, sizeof(Quad), at(offsetof(Quad, Colors)));
    glVertexAttribIPointer(5, 3, GL_UNSIGNED_INT, sizeof(Quad), at(offsetof(Quad, Replacement)));
    glVertexAttribPointer(6, 2, GL_FLOAT, GL_FALSE, sizeof(Quad), at(offsetof(Quad, From)));
}

}

struct Renderer::Card {
    // Members are set in the order of their declaration, so the program is linked before its
    // uniforms are looked up below.
    unsigned Program = Link();
    unsigned Inputs = 0;
    unsigned Buffer = 0;
    int ToScreen = glGetUniformLocation(Program, "toScreen");
    int Clips = glGetUniformLocation(Program, "clips");

    Card() {
        glGenVertexArrays(1, &Inputs);
        glBindVertexArray(Inputs);
        glGenBuffers(1, &Buffer);
        for (unsigned input = 0; input < 7; ++input) {
            glEnableVertexAttribArray(input);
            // Advances once per instance, not per corner: all four corners of a quad see the same
            // data.
            glVertexAttribDivisor(input, 1);
        }
        glUseProgram(Program);
        // Each sampler is tied to the texture unit of its own number for good; Submit only changes
        // what is bound to the units.
        for (int slot = 0; slot < int(DrawList::TextureCount); ++slot)
            glUniform1i(glGetUniformLocation(Program, ("textures[" + std::to_string(slot) + "]").c_str()),
                        slot);
    }
    ~Card() {
        glDeleteProgram(Program);
        glDeleteBuffers(1, &Buffer);
        glDeleteVertexArrays(1, &Inputs);
    }
};

Renderer::Renderer() : _card(std::make_unique<Card>()) { Sprites::ExpectWindow(); }

// Runs before _card is destroyed, as members go after the destructor's body.
Renderer::~Renderer() { Textures::ForgetCard(); }

const DrawList& Renderer::Collect(World& world, const Camera& camera) {
    SortDrawables(world, camera);
    const Matrix4 toScreen = camera.Projection() * camera.View();
    DrawEntries(toScreen);
    // The first pass finds out which sprites are wanted. After loading them, the same sorted
    // entries are drawn afresh, once; there is no third pass.
    if (_list._isIncomplete) {
        Sprites::LoadWanted();
        DrawEntries(toScreen);
    }
    return _list;
}

void Renderer::DrawEntries(const Matrix4& toScreen) {
    _list.Begin(toScreen);
    for (const Entry& entry : _entries)
        _list.Draw(*entry.Shown);
}

void Renderer::SortDrawables(World& world, const Camera& camera) {
    _entries.clear();
    const Matrix4 view = camera.View();
    for (Drawable* drawable : Drawable::All()) {
        if (!drawable->IsRunning() || &drawable->Holder().GetWorld() != &world || drawable->IsDrawnByCanvas())
            continue;
        // Layer outweighs order in a single number. Adding, unlike a bitwise or, also works for
        // negative orders: layer 1 with order -1 gives 4294967295, just below layer 1 with order
        // 0.
        const std::int64_t layer = (std::int64_t(drawable->Layer()) << 32) + drawable->Order();
        const float depth = view.Point(drawable->GetTransform().Position()).z;
        _entries.push_back({layer, depth, drawable->Holder().SceneOrder(), drawable});
    }
    // Within a layer and order, greater depth is drawn first and so ends up behind. Place settles
    // ties, since this sort doesn't keep equal entries in order and they could otherwise change
    // places between frames.
    std::ranges::sort(_entries, [](const Entry& a, const Entry& b) {
        if (a.Layer != b.Layer)
            return a.Layer < b.Layer;
        return a.Depth != b.Depth ? a.Depth > b.Depth : a.Place < b.Place;
    });
}

void Renderer::DrawWorld(World& world, const Camera& camera) {
    Collect(world, camera);
    // Between collecting and submitting: only now is it known what the list uses, and Submit binds
    // the textures.
    Textures::Upload();
    glViewport(0, 0, int(camera.ScreenSize().x), int(camera.ScreenSize().y));
    glClearColor(0, 0, 0, 1);
    glClear(GL_COLOR_BUFFER_BIT);
    // What covers what is decided by the drawing order alone.
    glDisable(GL_DEPTH_TEST);
    glEnable(GL_BLEND);
    // The source factor is one because decoded pictures already have their colours multiplied with
    // opacity; multiplying again would darken soft edges.
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    Submit(camera);
}

void Renderer::Submit(const Camera& camera) {
    const auto& quads = _list._quads;
    glBindVertexArray(_card->Inputs);
    glBindBuffer(GL_ARRAY_BUFFER, _card->Buffer);
    glBufferData(GL_ARRAY_BUFFER, std::ptrdiff_t(quads.size() * sizeof(Quad)), quads.data(), GL_STREAM_DRAW);
    glUseProgram(_card->Program);
    glUniformMatrix4fv(_card->ToScreen, 1, GL_FALSE, (camera.Projection() * camera.View()).m);
    for (std::size_t index = 0; index < _list._batches.size(); ++index) {
        const DrawList::Batch& batch = _list._batches[index];
        const bool isLast = index + 1 == _list._batches.size();
        // A batch reaches to where the next begins: with starts at 0 and 40 among 100 quads, the
        // batches draw 40 and 60.
        const std::size_t end = isLast ? quads.size() : _list._batches[index + 1].FirstQuad;
        for (std::size_t slot = 0; slot < batch.Textures.Count; ++slot) {
            glActiveTexture(GL_TEXTURE0 + unsigned(slot));
            glBindTexture(GL_TEXTURE_2D, Textures::CardName(batch.Textures.Values[slot]));
        }
        const auto clips = _list.ClipsOf(batch);
        // Each clip takes up three vectors of four floats.
        glUniform4fv(_card->Clips, int(batch.Clips.Count * 3), clips.data());
        PointAt(batch.FirstQuad);
        // One instance per quad, as a strip of four corners.
        glDrawArraysInstanced(GL_TRIANGLE_STRIP, 0, 4, int(end - batch.FirstQuad));
    }
    _statistics = {int(_list._batches.size()), int(quads.size())};
}

}

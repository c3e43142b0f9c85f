#pragma once

#include "engine/drawing/Drawable.hpp"
#include "engine/math/Rotation.hpp"
#include "engine/particles/ParticleAttractor.hpp"
#include "engine/particles/ParticleSettings.hpp"

namespace engine {

// Sparks, coins, smoke: many small pictures that live for a moment. On a canvas it is drawn among its
// siblings, in the world as its layer says. It plays on its own when it is enabled, unless told not to.
class ParticleSystem final : public Drawable {
public:
    // This system's own; changes count for the particles that come.
    ParticleSettings& Settings() { return _settings; }
    const ParticleSettings& Settings() const { return _settings; }
    const Color& GetColor() const { return _color; }
    void SetColor(const Color& color) { _color = color; }
    void SetAttractor(Ref<ParticleAttractor> attractor) { _attractor = std::move(attractor); }

    // From the beginning, with all systems on objects below.
    void Play();
    // No more new particles, here and below; those that live fly on.
    void Stop();
    // Everything that would still happen happens now, and all particles are gone: for players who skip it.
    void Finish();
    // Until the last particle has died. Of this system alone.
    bool IsPlaying() const { return _isEmitting || !_particles.empty(); }
    std::size_t ParticleCount() const { return _particles.size(); }

    void OnEnabled() override;
    void OnDisabled() override;
    void OnUpdate() override;
    void Draw(DrawList& list) override;

private:
    // In the object's own space, or in the world's when particles stay behind.
    struct Particle {
        Vector3 Position;
        Vector3 Velocity;
        float Age = 0;
        float Lifetime = 1;
        float Size = 1;
        float Angle = 0;
        float Spin = 0;
        std::size_t Sprite = 0;
    };

    void PlayAlone();
    void FinishAlone();
    void Advance(float seconds);
    // What begins between two moments of the system's time.
    void Emit(float from, float to);
    void EmitOne();
    void Move(float seconds);
    float EndOfEmission() const;
    // How large one unit of the settings is in the particles' space.
    Matrix4 FromUnits() const;
    Vector3 Pulled(const Particle& particle, const std::optional<Vector3>& target) const;
    std::optional<Vector3> Target() const;
    const Sprite* SpriteOf(const Particle& particle) const;

    ParticleSettings _settings;
    Color _color;
    Ref<ParticleAttractor> _attractor;
    bool _playsAutomatically = true;
    // Particles that have left don't follow when the object moves.
    bool _staysBehind = false;

    std::vector<Particle> _particles;
    float _time = 0;
    float _pace = 1; // at which it began
    float _owed = 0; // the part of the next particle that the rate has earned
    float _side = 0; // of the spread, to which the last particle flew
    bool _isEmitting = false;

    BOOST_DESCRIBE_CLASS(ParticleSystem, (Drawable), (), (),
                         (_settings, _color, _attractor, _playsAutomatically, _staysBehind))
};

}

#pragma once

#include "engine/drawing/Drawable.hpp"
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
    // Stops, and all particles are gone; those on their way to an attractor arrive now.
    void Finish();
    // Until the last particle has died. Of this system alone.
    bool IsPlaying() const { return _isEmitting || !_particles.empty(); }
    bool IsEmitting() const { return _isEmitting; }
    std::size_t ParticleCount() const { return _particles.size(); }

    void OnEnabled() override;
    void OnDisabled() override;
    void OnUpdate() override;
    void Draw(DrawList& list) override;

private:
    struct Particle {
        Vector3 Position;
        Vector2 Velocity;
        Vector3 PullStart;
        float Age = 0;
        float Lifetime = 1;
        float Size = 1;
        float Angle = 0;
        float Spin = 0;
        std::uint32_t Sprite = 0;
        bool IsPulled = false;
    };

    void PlayAlone();
    void Emit(float from, float to);
    void EmitOne(float age);
    void Move(Particle& particle, float seconds);

    ParticleSettings _settings;
    Color _color;
    Ref<ParticleAttractor> _attractor;
    bool _playsAutomatically = true;
    // Particles that have left stay behind when the object moves.
    bool _staysBehind = true;

    std::vector<Particle> _particles;
    float _time = 0;
    float _owed = 0; // the part of the next particle that the rate has earned
    bool _isEmitting = false;

    BOOST_DESCRIBE_CLASS(ParticleSystem, (Drawable), (), (),
                         (_settings, _color, _attractor, _playsAutomatically, _staysBehind))
};

}

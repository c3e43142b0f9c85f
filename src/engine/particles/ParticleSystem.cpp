/*
 * Emits, moves and draws the particles of one effect. PlayAlone resets the clock and empties the
 * list; from then on OnUpdate calls Advance, which moves the living particles first and then emits
 * what falls due in the time just passed. Draw changes no particle: it derives size, colour,
 * sprite and pull from age. Play, Stop and Finish also reach the systems on objects below, while
 * PlayAlone and FinishAlone touch this one. Updates go on until emission has ended and the list is
 * empty.
 */
#include "engine/particles/ParticleSystem.hpp"

#include "engine/drawing/DrawList.hpp"
#include "engine/drawing/Picture.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/scene/World.hpp"
#include "engine/tasks/Pace.hpp"

#include <algorithm>
#include <cmath>
#include <random>

namespace engine {

namespace {

// Of its own, so that sparks never change what the game draws by lot.
float Chosen(ValueRange range) {
    static std::minstd_rand source;
    return Mix(range.Min, range.Max, float(source() - source.min()) / float(source.max() - source.min()));
}

// The keys must be sorted by Time. Before the first key its value holds, from the last key on the
// last one's. With keys at 0.2 and 0.6, time 0.3 mixes a quarter of the way. As upper_bound finds
// a strictly later key, the division is never by zero, even when two keys share a time.
template <class Key, class Value>
Value At(const std::vector<Key>& keys, Value Key::*value, float time, Value usual) {
    if (keys.empty())
        return usual;
    const auto next = std::ranges::upper_bound(keys, time, {}, &Key::Time);
    if (next == keys.begin())
        return keys.front().*value;
    const Key& from = *std::prev(next);
    return next == keys.end()
               ? from.*value
               : Mix(from.*value, (*next).*value, (time - from.Time) / (next->Time - from.Time));
}

}

void ParticleSystem::Play() {
    for (ParticleSystem* system : Holder().GetAllInChildren<ParticleSystem>())
        system->PlayAlone();
}

void ParticleSystem::PlayAlone() {
    _particles.clear();
    // A negative maximum would turn into a huge unsigned size, hence the lower bound.
    _particles.reserve(std::size_t(std::max(_settings.MaximumCount, 0)));
    // A delay of 2 starts the clock at -2, and Emit does nothing until it passes zero.
    _time = -_settings.StartDelay;
    _owed = 0;
    _side = Chosen({0, 1});
    _isEmitting = true;
    _pace = float(Pace::Current().Speed());
    if (Pace::Current().IsInstant() && !_settings.IsLooping) {
        _isEmitting = bool(_attractor); // somebody may count the arrivals; nobody sees the rest
        FinishAlone();
    }
}

void ParticleSystem::Stop() {
    for (ParticleSystem* system : Holder().GetAllInChildren<ParticleSystem>())
        system->_isEmitting = false;
}

void ParticleSystem::Finish() {
    for (ParticleSystem* system : Holder().GetAllInChildren<ParticleSystem>()) {
        // A looping system would never run out, and FinishAlone would never return. One that
        // doesn't loop still emits its remaining bursts on the way.
        system->_isEmitting &= !system->_settings.IsLooping;
        system->FinishAlone();
    }
}

void ParticleSystem::FinishAlone() {
    constexpr float step = 0.1f;
    while (IsPlaying())
        Advance(step);
}

void ParticleSystem::OnEnabled() {
    if (_playsAutomatically)
        PlayAlone();
}

void ParticleSystem::OnDisabled() {
    _isEmitting = false;
    _particles.clear();
}

void ParticleSystem::OnUpdate() {
    if (IsPlaying())
        Advance(float(Holder().GetWorld().Loop().DeltaTime()) * _settings.SimulationSpeed * _pace);
}

void ParticleSystem::Advance(float seconds) {
    // Moving comes first, so that new particles start at age 0 where they were emitted. It may
    // also raise Attracted, whose listeners can stop the system, so _isEmitting is read after it.
    Move(seconds);
    if (!_isEmitting)
        return;
    const float from = std::exchange(_time, _time + seconds), end = EndOfEmission();
    Emit(from, std::min(_time, end));
    if (_time < end)
        return;
    // With a duration of 2, a step from 1.9 to 2.2 emits up to 2, then sets the clock to 0.2 and
    // emits from 0 to there. The delay isn't repeated. A duration of 0 ends the emission here, as
    // fmod by zero gives no number.
    if (_settings.IsLooping && end > 0) {
        _time = std::fmod(_time, end);
        Emit(0, _time);
    } else
        _isEmitting = false;
}

float ParticleSystem::EndOfEmission() const {
    float end = _settings.Duration;
    // Bursts may come later than Duration: one at 0.5 with 3 cycles 1 apart keeps the system
    // emitting until 3.5. A loop is cut at Duration instead.
    if (!_settings.IsLooping)
        for (const ParticleBurst& burst : _settings.Bursts)
            end = std::max(end, burst.Time + burst.Interval * float(burst.Cycles));
    return end;
}

void ParticleSystem::Emit(float from, float to) {
    if (to <= 0)
        return;
    const float streaming = std::min(to, _settings.Duration) - std::max(from, 0.0f);
    // At 30 a second, a step of 1/60 earns half a particle, so one appears every second step. Time
    // before zero or past Duration earns nothing.
    _owed += std::max(streaming, 0.0f) * _settings.ParticlesPerSecond;
    for (; _owed >= 1; --_owed)
        EmitOne();
    for (const ParticleBurst& burst : _settings.Bursts)
        for (int cycle = 0; cycle < burst.Cycles; ++cycle) {
            const float time = burst.Time + burst.Interval * float(cycle);
            // The start counts and the end doesn't, so a burst on the border of two steps is
            // emitted once.
            for (int count = 0; time >= from && time < to && count < burst.Count; ++count)
                EmitOne();
        }
}

Matrix4 ParticleSystem::FromUnits() const {
    const float unit = Holder().Rect() ? 1 : 0.01f;
    const Matrix4 scale = Matrix4::Placed({}, {}, Vector3::All(unit));
    // Particles that stay behind are kept in world space, so the object's transform is applied
    // once, at emission.
    return _staysBehind ? GetTransform().ToWorld() * scale : scale;
}

void ParticleSystem::EmitOne() {
    if (int(_particles.size()) >= _settings.MaximumCount)
        return;
    // The root spreads places evenly over the area; without it they would crowd in the middle.
    // Half, because Area is the full width and height.
    const float turn = Chosen({0, 360}) * DegreesToRadians, distance = std::sqrt(Chosen({0, 1})) / 2;
    const Vector3 place{std::cos(turn) * distance * _settings.Area.x,
                        std::sin(turn) * distance * _settings.Area.y};
    // Steps of the golden ratio leave no side of a burst empty, as chance would.
    _side = std::fmod(_side + 0.618034f, 1.0f);
    // Direction 90 with Spread 40 covers 70 to 110; a _side of 0.25 gives 80.
    const float direction = (_settings.Direction + _settings.Spread * (_side - 0.5f)) * DegreesToRadians;
    const Matrix4 fromUnits = FromUnits();
    // The least lifetime keeps the divisions by Lifetime from dividing by zero, and 0.9999 keeps
    // the sprite's index below the count.
    _particles.push_back({
        .Position = fromUnits.Point(place),
        .Velocity =
            fromUnits.Direction(Vector3(std::cos(direction), std::sin(direction)) * Chosen(_settings.Speed)),
        .Lifetime = std::max(Chosen(_settings.Lifetime), 0.01f),
        .Size = fromUnits.Direction({Chosen(_settings.Size), 0, 0}).Length(),
        .Angle = Chosen(_settings.Angle),
        .Spin = Chosen(_settings.Spin),
        .Sprite = std::size_t(Chosen({0, 0.9999f}) * float(_settings.Sprites.size())),
    });
}

void ParticleSystem::Move(float seconds) {
    const Vector3 gravity = FromUnits().Direction(Vector3(_settings.Gravity));
    // Drag is the share of speed lost in a second. The power makes this independent of the step:
    // at 0.5, two steps of half a second keep 0.707 each, together one half.
    const float kept = std::pow(1 - std::clamp(_settings.Drag, 0.0f, 1.0f), seconds);
    for (Particle& particle : _particles) {
        particle.Age += seconds;
        particle.Velocity = (particle.Velocity + gravity * seconds) * kept;
        particle.Position += particle.Velocity * seconds;
        particle.Angle += particle.Spin * seconds;
    }
    const auto dead = std::erase_if(_particles, [](const Particle& one) { return one.Age >= one.Lifetime; });
    // Only now: whoever hears of an arrival may stop or restart this system.
    for (std::size_t count = 0; count < dead && _attractor; ++count)
        _attractor->Attracted.Raise();
}

std::optional<Vector3> ParticleSystem::Target() const {
    if (!_attractor)
        return std::nullopt;
    const Vector3 place = _attractor->GetTransform().Position();
    return _staysBehind ? place : GetTransform().ToLocal().Point(place);
}

Vector3 ParticleSystem::Pulled(const Particle& particle, const std::optional<Vector3>& target) const {
    if (!target)
        return particle.Position;
    const float begin = _attractor->Begin();
    // With Begin at 0.5, a particle at 0.75 of its life has a share of 0.5 and is pulled a quarter
    // of the way. The share reaches 1 as the life ends, so it dies on the target. Position itself
    // stays untouched.
    const float share = std::clamp((particle.Age / particle.Lifetime - begin) / (1 - begin), 0.0f, 1.0f);
    return Mix(particle.Position, *target, share * share);
}

const Sprite* ParticleSystem::SpriteOf(const Particle& particle) const {
    const std::size_t count = _settings.Sprites.size();
    if (count == 0)
        return &Sprites::Missing();
    // With 4 sprites and 2 cycles, half a life has played 4 sprites, and the remainder below
    // starts again at the first.
    const float played = particle.Age / particle.Lifetime * _settings.SpriteCycles * float(count);
    const std::size_t index = _settings.PicksOneSprite ? particle.Sprite : std::size_t(played);
    return _settings.Sprites[index % count].get();
}

void ParticleSystem::Draw(DrawList& list) {
    const Matrix4 space = _staysBehind ? Matrix4() : GetTransform().ToWorld();
    const std::optional<Vector3> target = Target();
    Material material;
    material.IsAdditive = _settings.IsAdditive;
    for (const Particle& particle : _particles) {
        const Sprite* sprite = SpriteOf(particle);
        if (!sprite)
            continue;
        const float life = particle.Age / particle.Lifetime;
        const float size = particle.Size * At(_settings.SizeOverLife, &SizeKey::Size, life, 1.0f);
        const Color color = _color * At(_settings.ColorOverLife, &ColorKey::Color, life, Color());
        const Matrix4 place = space * Matrix4::Placed(Pulled(particle, target),
                                                      Rotation::AroundZ(particle.Angle), Vector3::All(size));
        // The size is the picture's longer side.
        const Vector2 shape = sprite->Size / std::max(sprite->Size.x, sprite->Size.y);
        Picture().Draw(list, place, {-shape.x / 2, -shape.y / 2, shape.x, shape.y}, *sprite, color,
                       &material);
    }
}

}

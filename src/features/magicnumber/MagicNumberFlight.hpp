#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"

namespace Features::MagicNumber {

// The magic number springs up where the hand has shown it, and flies to the event's button: once for the
// first point and once for each further one, as far as there are labels. The object goes when all have
// landed.
class MagicNumberFlight final : public engine::Component {
public:
    struct Landings {
        std::function<void()> Extra, Main;
    };
    // Ends with the main number's landing.
    engine::Task<> Play(int magicNumber, int numbersCount, engine::Vector3 target, Landings landings,
                        engine::CancellationToken token);
    // How many numbers fly.
    int CountOf(int numbersCount) const;

private:
    void Rise(double seconds);
    void PumpMainNumber();
    engine::Sequence Fly(engine::Text& number, double appears, double jumps, engine::Vector3 target,
                         std::function<void()> landed);

    engine::Ref<engine::Text> _mainNumber;
    std::vector<engine::Ref<engine::Text>> _extraNumbers;
    engine::Ref<engine::ParticleSystem> _startParticle;
    BOOST_DESCRIBE_CLASS(MagicNumberFlight, (), (), (), (_mainNumber, _extraNumbers, _startParticle))
};

}

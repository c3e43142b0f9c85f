#include "features/raids/attack/BiomeAttackArmageddonState.hpp"

#include "engine/tasks/Together.hpp"

namespace Features::Raids {

using namespace engine;

Task<> BiomeAttackArmageddonState::Play(CancellationToken token) {
    if (std::exchange(Outcome().IsShieldAttackScenario, false))
        _raid->ForgetDecision();
    Begin(Presenter().Targets());
    PlaySound(Presentation::SoundsGroupName::BiomeAttack, Presentation::AudioClipName::AttackArmageddon);
    co_await Presenter().PlayRadioAnimationEffect();
    std::vector<Task<>> attacks;
    for (const Target& target : Presenter().Targets())
        attacks.push_back(Bomb(target, token));
    co_await WhenAll(std::move(attacks));
    EnterResult(token);
}

}

#include "features/kingdom/boom/KingdomBoomCustomRewardsScenario.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "features/kingdom/boom/KingdomBoomService.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::Kingdom {

using namespace engine;
using namespace Presentation;

Task<> KingdomBoomCustomRewardsScenario::Apply(CancellationToken token) {
    _wasPlayed = true;
    co_await PlayButton(token);
    auto reason = Foundation::MetaDataCreator::Create("KingdomBoom reward");
    reason.CallId = "boom " + _runId;
    _giveoutRewardsService->AddReward(_rewards, reason);
    co_await ConfirmClaim();
    _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
        .SetupGiveout(Rewards::SpawnType::Chest, Rewards::GiftType::Chest,
                      Rewards::RewardsPanelCurrencyViewType::Show);
    co_await _giveoutRewardsService->PlayRewardsGiveout();
}

Task<> KingdomBoomCustomRewardsScenario::PlayButton(CancellationToken token) {
    const auto button = _run && _run->Button() ? _run->Button()->Actor() : Ref<Foundation::Actor>();
    if (!button)
        co_return;
    _soundsService->PlayAudio(SoundsGroupName::KingdomBoom, AudioClipName::KingdomBoomButtonActivation,
                              SoundType::Sound);
    Sequence pump;
    for (const auto& [scale, seconds] :
         {std::pair(1.18f, 0.15), std::pair(1.07f, 0.2), std::pair(1.18f, 0.15), std::pair(1.07f, 0.2),
          std::pair(1.18f, 0.15), std::pair(1.f, 0.4)})
        pump.Append(ScaleTo(button->GetTransform(), scale, seconds).SetEase(Ease::InOutSine));
    co_await pump.SetId("KingdomBoomButtonAnimationMonoComponent").Wait(token);
}

Task<> KingdomBoomCustomRewardsScenario::ConfirmClaim() {
    if (!_run)
        co_return;
    co_await _run->Container().Get<KingdomBoomService>().ConfirmClaim();
    co_await _run->Deactivate();
}

}

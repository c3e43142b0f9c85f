#include "features/kingdom/boom/KingdomBoomCustomRewardsScenario.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/base/AtEnd.hpp"
#include "features/kingdom/boom/KingdomBoomService.hpp"
#include "presentation/flights/IEventButtonsScroll.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"

namespace Features::Kingdom {

using namespace engine;
using namespace Presentation;

Task<> KingdomBoomCustomRewardsScenario::Apply(CancellationToken token) {
    _wasPlayed = true;
    const auto button = Button();
    const Ref<IEventButtonsScroll> column =
        button ? button->Holder().GetInParents<IEventButtonsScroll>() : nullptr;
    const AtEnd release([column] {
        if (column)
            column->EnableScroll();
    });
    if (column)
        co_await column->DisableScroll(GlobalEvents::ContentType::KingdomBoom, token);
    if (button)
        co_await Celebrate(button, token);
    auto reason = Foundation::MetaDataCreator::Create("KingdomBoom reward");
    reason.CallId = "boom " + _runId;
    _giveoutRewardsService->AddReward(_rewards, reason);
    co_await ConfirmClaim();
    auto& window =
        _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
    window.SetupGiveout(Rewards::SpawnType::Chest, Rewards::GiftType::Chest,
                        Rewards::RewardsPanelCurrencyViewType::Show);
    window.SetupTitle(TemplateHandle("kingdom/KingdomBoomTitle"));
    co_await _giveoutRewardsService->PlayRewardsGiveout();
}

Ref<Foundation::Actor> KingdomBoomCustomRewardsScenario::Button() const {
    return _run && _run->Button() ? _run->Button()->Actor() : nullptr;
}

Task<> KingdomBoomCustomRewardsScenario::Celebrate(Ref<Foundation::Actor> button, CancellationToken token) {
    _soundsService->PlayAudio(SoundsGroupName::KingdomBoom, AudioClipName::KingdomBoomButtonActivation,
                              SoundType::Sound);
    const Ref<EffectPlayer> effect = _effectsService->GetEffect(EffectName::EventButtonCompleteEffect);
    const AtEnd release([effect] {
        if (effect)
            effect->Release();
    });
    if (effect) {
        effect->GetTransform().SetPosition(button->GetTransform().Position());
        effect->PlayWithoutRelease();
    }
    Sequence pump;
    for (const auto& [scale, seconds] :
         {std::pair(1.18f, 0.15), std::pair(1.07f, 0.2), std::pair(1.18f, 0.15), std::pair(1.07f, 0.2),
          std::pair(1.18f, 0.15), std::pair(1.f, 0.4)})
        pump.Append(ScaleTo(button->GetTransform(), scale, seconds).SetEase(Ease::InOutSine));
    co_await pump.SetId("KingdomBoomButtonAnimationMonoComponent").LinkTo(button->Holder()).Wait(token);
}

Task<> KingdomBoomCustomRewardsScenario::ConfirmClaim() {
    if (!_run)
        co_return;
    co_await _run->Container().Get<KingdomBoomService>().ConfirmClaim();
    co_await _run->Deactivate();
}

}

#include "features/kingdom/boom/KingdomBoomCustomRewardsScenario.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/base/AtEnd.hpp"
#include "presentation/flights/IEventButtonsScroll.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "ui/widgets/EventsButtonAnimationMonoComponent.hpp"

namespace Features::Kingdom {

using namespace engine;
using namespace Presentation;

Task<> KingdomBoomCustomRewardsScenario::Apply(CancellationToken token) {
    const Ref<GlobalEvents::GameContentEntity> run(&*_run);
    co_await _service->Claim();
    co_await Ended(Celebrate(token)); // whatever the player sees of it
    if (run)
        run->RemoveButton();
    auto& window =
        _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
    window.SetupGiveout(Rewards::SpawnType::Chest, Rewards::GiftType::Chest,
                        Rewards::RewardsPanelCurrencyViewType::Show);
    window.SetupTitle(TemplateHandle("kingdom/KingdomBoomTitle"));
    co_await _giveoutRewardsService->PlayRewardsGiveout();
    if (run)
        co_await run->Deactivate(); // its services are closed from here on
}

Task<> KingdomBoomCustomRewardsScenario::Celebrate(CancellationToken token) {
    const Ref<Foundation::Actor> button = _run->Button() ? _run->Button()->Actor() : nullptr;
    if (!button)
        co_return;
    std::shared_ptr<void> still;
    if (auto* column = button->Holder().GetInParents<IEventButtonsScroll>())
        still = co_await column->DisableScroll(GlobalEvents::ContentType::KingdomBoom, token);
    co_await Pump(button, token);
}

Task<> KingdomBoomCustomRewardsScenario::Pump(Ref<Foundation::Actor> button, CancellationToken token) {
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
    Transform& body = button->ResolveMonoComponent<Ui::EventsButtonAnimationMonoComponent>()->Root();
    Sequence pump;
    for (const auto& [scale, seconds] :
         {std::pair(1.18f, 0.15), std::pair(1.07f, 0.2), std::pair(1.18f, 0.15), std::pair(1.07f, 0.2),
          std::pair(1.18f, 0.15), std::pair(1.05f, 0.4)})
        pump.Append(ScaleTo(body, scale, seconds).SetEase(Ease::InOutSine));
    co_await pump.SetId("KingdomBoomButtonAnimationMonoComponent").LinkTo(button->Holder()).Wait(token);
}

}

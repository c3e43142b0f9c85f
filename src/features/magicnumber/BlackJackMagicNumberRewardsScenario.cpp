#include "features/magicnumber/BlackJackMagicNumberRewardsScenario.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/states/PostBlackJackCustomRewardsState.hpp"
#include "features/magicnumber/MagicNumberButtonAnimationMonoComponent.hpp"
#include "features/magicnumber/MagicNumberEventPanelPresenter.hpp"
#include "presentation/flights/IEventButtonsScroll.hpp"

namespace Features::MagicNumber {

using namespace engine;
using Global::PanelName;
using GlobalEvents::ContentType;
using enum Presentation::AudioClipName;

Task<> BlackJackMagicNumberRewardsScenario::Apply(CancellationToken token) {
    const int points = _dataService->AddUnseenPoints();
    const bool isFull = _dataService->IsFull();
    if (isFull)
        _rewardClaimService->Claim();
    const Ref<GlobalEvents::GameContentEntity> run(&*_run);
    const Task<> save = _saveLoadService->Save();
    const Task<> show = ShowPoints(points, token);
    co_await Ended(show); // whatever the player sees of it
    if (isFull) {         // else a slow line would keep him from the deck
        co_await Ended(save);
        if (run)
            co_await run->Deactivate(); // its services are closed from here on
    }
    show.Result();
}

Task<> BlackJackMagicNumberRewardsScenario::ShowPoints(int points, CancellationToken token) {
    const auto button = Button();
    if (!button)
        co_return;
    const auto still =
        co_await button->Holder().GetInParents<Presentation::IEventButtonsScroll>()->DisableScroll(
            ContentType::MagicNumber, token);
    co_await Pause(NumbersDelay(), token);
    co_await button->PlayNumbersFlyAnimation(_dataService->MagicNumber(), points, token);
    PlaySound(MagicNumberCollectLast);
    PlaySound(MagicNumberProgressBarMovement);
    const Task<> filling = button->FillProgress();
    if (_dataService->IsFinish()) {
        co_await filling.Under(token);
        PlaySound(MagicNumberProgressReward);
        co_await ShowCompletion(token);
    } else
        co_await Pause(0.5, token);
}

double BlackJackMagicNumberRewardsScenario::NumbersDelay() const {
    const bool isAfterHand =
        _gameModesService->BlackJack()->IsActive<BlackJack::PostBlackJackCustomRewardsState>();
    if (_dataService->MagicNumber() == 21)
        return 0.55;
    return _dataService->MagicNumber() == 20 && !isAfterHand ? 0.15 : 0.25;
}

Task<> BlackJackMagicNumberRewardsScenario::ShowCompletion(CancellationToken token) {
    const Task<> pump = Button()->PlayEventButtonCompleteEffect(token);
    co_await Pause(0.6, token);
    co_await _flyingEffectsService->WaitForLast(token);
    co_await _panelService->HidePanelWithAnimation(
        PanelName::MagicNumberEventPanel); // which he may have opened
    const auto panel =
        co_await _panelService
            ->OpenPanelWithPresenter<MagicNumberEventPanelPresenter>(PanelName::MagicNumberEventPanel)
            .Under(token);
    co_await panel->PlayCompleteScenario(token);
    const Task<> hiding = HidePanel(token);
    co_await Ended(pump);
    token.ThrowIfCancelled(); // the run may have ended meanwhile
    _run->RemoveButton();
    co_await _rewardClaimService->Show().Under(token);
    co_await Ended(hiding);
}

Task<> BlackJackMagicNumberRewardsScenario::HidePanel(CancellationToken token) {
    co_await Pause(0.35, std::move(token));
    co_await _panelService->HidePanelWithAnimation(PanelName::MagicNumberEventPanel);
}

Ref<MagicNumberButtonAnimationMonoComponent> BlackJackMagicNumberRewardsScenario::Button() const {
    const auto& button = _run->Button();
    const auto actor = button ? button->Actor() : nullptr;
    return actor ? actor->ResolveMonoComponent<MagicNumberButtonAnimationMonoComponent>() : nullptr;
}

void BlackJackMagicNumberRewardsScenario::PlaySound(Presentation::AudioClipName clip) const {
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MagicNumber, clip,
                              Presentation::SoundType::Sound);
}

}

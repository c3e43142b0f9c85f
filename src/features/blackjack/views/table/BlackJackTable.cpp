#include "features/blackjack/views/table/BlackJackTable.hpp"

#include "engine/ui/TapArea.hpp"
#include "features/blackjack/panel/BlackJackGamePanel.hpp"
#include "features/blackjack/views/deck/BlackJackDeckPumpMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackDeckRootPositionMonoComponent.hpp"
#include "features/blackjack/views/deck/DeckRest.hpp"
#include "features/blackjack/views/results/BlackJackTwentyOneStateAnimations.hpp"
#include "features/blackjack/views/score/BlackJackScoreBarRewardsMonoComponent.hpp"
#include "ui/components/ClicksHandler.hpp"

#include <fmt/format.h>

namespace Features::BlackJack {

using namespace engine;

void BlackJackTable::SetDeckRootSpawnPos() {
    Deck<BlackJackDeckRootPositionMonoComponent>().SetDeckRootSpawnPos();
}

void BlackJackTable::SetDeckRootDefaultPos() {
    Deck<BlackJackDeckRootPositionMonoComponent>().SetDeckRootDefaultPos();
}

void BlackJackTable::PumpDeck(int cardIndex) {
    Deck<BlackJackDeckPumpMonoComponent>().AutoRollPumpDeck(cardIndex);
}

void BlackJackTable::SetResting(bool isResting) {
    Deck<DeckRest>().SetResting(isResting);
    if (const auto panel = _panelService->GetOpenedPanel<BlackJackGamePanel>())
        panel->Next().SetShown(isResting);
}

void BlackJackTable::SetTapsEnabled(bool areEnabled) {
    Deck<TapArea>().SetEnabled(areEnabled);
    _nextDeckViewService->NextDeckActor()->ResolveMonoComponent<TapArea>()->SetEnabled(areEnabled);
}

Event<>& BlackJackTable::NextDeckPointerDown() {
    return _nextDeckViewService->NextDeckActor()->ResolveMonoComponent<Ui::ClicksHandler>()->PointerDown;
}

void BlackJackTable::ShowNextDeck(std::string bet, bool isMaxLevel) {
    _betNotice->Show(std::move(bet), isMaxLevel, Scene().NextDeckNotifyRoot);
}

void BlackJackTable::ShowWonEnergy(std::int64_t amount) {
    _disappearingTextService->ShowMessage(fmt::format("<sprite=icons/energy> +{}", amount),
                                          Scene().ScorePoint->GetTransform().Position(), 1.5f);
}

Task<> BlackJackTable::RewardTextPumpAnimation(CancellationToken token) {
    _effectsService->PlayConfettiOnBordersOfScreen(token, true);
    return BlackJackTwentyOneStateAnimations::RewardTextPumpAnimation(Scene().ScorePoint->GetTransform(),
                                                                      std::move(token));
}

void BlackJackTable::FillScoreBar(bool isWhole) {
    if (const auto& scoreBar = _runtimeService->ScoreBar())
        scoreBar->ResolveMonoComponent<BlackJackScoreBarFillBarMonoComponent>()->Fill(isWhole);
}

void BlackJackTable::ResetRewardViews() {
    if (const auto& scoreBar = _runtimeService->ScoreBar())
        scoreBar->ResolveMonoComponent<BlackJackScoreBarRewardsMonoComponent>()->ResetRewardViews();
}

}

#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/INextDeckViewService.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"
#include "features/blackjack/views/score/BlackJackGameScoreMonoComponent.hpp"
#include "presentation/bets/BetNotice.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::BlackJack {

class BlackJackTable final : public engine::Object, public IBlackJackTable {
public:
    void SetDeckRootSpawnPos() override;
    void SetDeckRootDefaultPos() override;
    void PumpDeck(int cardIndex) override;
    void SetResting(bool isResting) override;
    void SetTapsEnabled(bool areEnabled) override;
    engine::Event<>& NextDeckPointerDown() override;
    void ShowNextDeck(std::string bet, bool isMaxLevel) override;

    void SetCardRootPositionForAnimation() override { Scene().SetCardRootPositionForAnimation(); }
    void SetCardRootDefaultPosition() override { Scene().ResetCardRootPosition(); }

    engine::Task<> TremblingScore() override { return Score().TremblingScore(); }
    void HideScoreText() override { Score().HideScoreText(); }
    void HideScoreTextForce() override { Score().HideScoreTextForce(); }
    void ShowWonEnergy(std::int64_t amount) override;
    engine::Task<> RewardTextPumpAnimation(engine::CancellationToken token) override;
    void FillScoreBar(bool isWhole) override;
    void ResetRewardViews() override;

private:
    BlackJackGameSceneComponentsProvider& Scene() { return _sceneService->GameSceneComponentsProvider(); }
    BlackJackGameScoreMonoComponent& Score() {
        return *_runtimeService->GameScoreView()->ResolveMonoComponent<BlackJackGameScoreMonoComponent>();
    }
    template <class Part>
    Part& Deck() {
        return *_deckViewService->DeckView()->ResolveMonoComponent<Part>();
    }

    engine::Inject<Boot::ISceneService<BlackJackGameSceneComponentsProvider>> _sceneService;
    engine::Inject<IDeckViewService> _deckViewService;
    engine::Inject<INextDeckViewService> _nextDeckViewService;
    engine::Inject<Presentation::BetNotice> _betNotice;
    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::IDisappearingTextService> _disappearingTextService;
};

}

#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/views/bets/NextDeckButtonViewMonoComponent.hpp"
#include "features/blackjack/views/bets/NextDeckMaxMultiplierViewMonoComponent.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

// Keeps the bet button in step with the bet.
class NextDeckButtonChangeDeckObserverMonoComponent final : public engine::Component {
public:
    void OnStarted() override {
        _changes = _nextDeckStorage->OnDeckMultiplierChanged().Subscribe([this] { Refresh(); });
        Refresh();
    }
    void OnDestroyed() override { _changes = {}; }

private:
    void Refresh() {
        auto& button = *Get<Foundation::Actor>();
        const bool isMax = _nextDeckStorage->NeedToShowMaxBetView();
        button.ResolveMonoComponent<NextDeckButtonViewMonoComponent>()->Initialize(
            _deckLevelsService->GetMultiplier(), _deckLevelsService->GetNextDeckSprite(isMax),
            _deckLevelsService->GetNextButtonColor(isMax));
        const auto maxView = button.ResolveMonoComponent<NextDeckMaxMultiplierViewMonoComponent>();
        if (isMax)
            maxView->Show();
        else
            maxView->Hide();
    }

    engine::Subscription _changes;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
};

}

#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "foundation/scene/Actor.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::MiniGames {

// The button beside the deck, of the event that folded hands pay for. While it is there, hands over 21 are
// folded. One of the run's services.
class FoldEventButton final : public engine::Object {
public:
    void Add(engine::TemplateHandle buttonTemplate);
    // The balance stands on it once it is worth something.
    void ShowCurrency(bool isShown);
    // When the run ends. Another event's button stays.
    void Leave() {
        _use = nullptr;
        _place = {};
    }

private:
    void Become(Foundation::Actor& button);
    void Show();

    engine::Subscription _place;
    bool _isShown = false;
    engine::Subscription _balance;
    std::shared_ptr<void> _use; // of the swords
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Rewards::Wallet> _wallet;
};

}

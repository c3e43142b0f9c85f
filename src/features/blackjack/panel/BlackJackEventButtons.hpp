#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/config/Config.hpp"
#include "features/blackjack/IBlackJackEventButtons.hpp"
#include "features/blackjack/panel/TableButton.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::BlackJack {

// Lives as long as the game, since timed content outlives the screens on which it has its buttons.
class BlackJackEventButtons final : public engine::Object, public IBlackJackEventButtons {
public:
    explicit BlackJackEventButtons(engine::Scope* scope);

    bool IsQuiet() const override;
    engine::Task<> WaitUntilQuiet(engine::CancellationToken token) override;
    engine::Task<> WaitForHand(engine::CancellationToken token) override;
    EventButton AddEventButton(EventButtonData data) override;
    engine::Task<> RemoveEventButton(EventButton button) override;

private:
    void SpawnAll();
    engine::Task<> WatchForPlayer();
    // Whether nothing lies over the table, on which hands may be dealt.
    bool IsSeen() const;
    // A new kingdom's events, for example, come to the table behind gifts and news.
    engine::Task<> ShowWhenSeen(engine::Ref<TableButton> button);

    engine::Scope* _scope;
    std::vector<engine::Ref<TableButton>> _buttons;
    bool _isTableKnown = false; // to the player, so that what comes later is new to him
    engine::Subscriptions _subscriptions;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
};

}

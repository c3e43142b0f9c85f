#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/raids/IFakePlayersService.hpp"

namespace Features::Raids {

// Whom the next robbery hits, what it can take, and the bet that multiplies it; on the table's button and in
// its window. The bet is followed once the hand is over that may rob at the last one; the victim stays as
// long as the view.
class FakeEnemyStealUIMonoComponent final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override { _betChanges = {}; }

private:
    engine::Task<> FollowBet();
    void UpdateNextStealView();

    engine::Ref<engine::Image> _enemyIcon, _panelMultiplier;
    engine::Ref<engine::Text> _enemyName, _countMoney, _multiplier;
    int _nameLength = 7;
    std::string _nameEnd; // behind the name
    engine::Subscription _betChanges;
    engine::Inject<IFakePlayersService> _fakePlayersService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _contentOpener;
    BOOST_DESCRIBE_CLASS(FakeEnemyStealUIMonoComponent, (), (), (),
                         (_enemyIcon, _panelMultiplier, _enemyName, _countMoney, _multiplier, _nameLength,
                          _nameEnd))
};

}

#include "features/autobattle/event/AutoBattleWarmupEntity.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "boot/assets/AssetReference.hpp"
#include "engine/scene/SceneObject.hpp"
#include "features/autobattle/battle/AutoBattleTables.hpp"
#include "ui/panels/PanelData.hpp"

namespace Features::AutoBattle {

using namespace engine;
using Global::PanelName;

Task<bool> AutoBattleWarmupEntity::WarmupGoogleSheets(CancellationToken) {
    _location.Enemies = _globalBalanceService->Get<AutoBattleEnemiesNetworkContainer>();
    _location.LevelComplete =
        _globalBalanceService->Get<AutoBattleGoogleSheetsDatasLevelCompleteNetworkContainer>();
    _location.Multipliers = _globalBalanceService->Get<AutoBattleMultipliersContainer>();
    _location.Data = Balance::TableOf<AutoBattleLocationNetworkContainer>(*_globalBalanceService)
                         .Get(DefinitionData().ID, 1);
    co_return true;
}

Task<bool> AutoBattleWarmupEntity::WarmupUI(CancellationToken) {
    const auto add = [this](PanelName panel, const char* name, Global::PanelLocation location) {
        return _run->AddPanel(
            {panel, location, true, Boot::AssetReference(std::string("templates/autobattle/") + name)});
    };
    using enum Global::PanelLocation;
    co_await add(PanelName::AutoBattleLoadingPanel, "AutoBattleLoadingPanel", Technical);
    co_await add(PanelName::AutoBattleFightPanel, "AutoBattleFightPanel", Default);
    co_await add(PanelName::AutoBattleRulesPanel, "AutoBattleRulesPanel", PopUp);
    co_await add(PanelName::AutoBattleLevelCompleteRewardsPanel, "AutoBattleCompleteLevelPanel", Content);
    co_await add(PanelName::AutoBattleChooseRewardPanel, "AutoBattleChooseRewardsPanel", Content);
    co_await add(PanelName::AutoBattleFortuneWheelPanel, "AutoBattleFortunePanel", Content);
    co_await _run->AddPanel(PanelName::AutoBattleShopPanel, "templates/shop/AutoBattleShopPanel");
    _run->AddSounds(Presentation::SoundsGroupName::AutoBattle);
    co_return true;
}

}

#pragma once

#include "features/player/IPlayerStatisticManipulateDataService.hpp"
#include "features/raids/IBotsNewsNotifierService.hpp"
#include "features/raids/IBotsNewsService.hpp"
#include "features/raids/IBotsService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "features/raids/bots/BotTables.hpp"
#include "features/raids/bots/BotsLogicService.hpp"
#include "features/raids/bots/BotsSaveLoadService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Raids {

// Bots come once an interval. While the game is closed the server's clock counts the intervals, while it runs
// its own time does, and the player sees what has happened when he is at the table.
class BotsService final : public engine::Object,
                          public IBotsService,
                          public engine::IDisposable,
                          public SaveSystem::ISaveReader<BotsStorageData>,
                          public SaveSystem::ISaveWriter<BotsStorageData> {
public:
    engine::Task<> Initialize(engine::CancellationToken token) override;
    bool IsAttackDue() const override { return _delayedAttacks > 0; }
    engine::Task<> ApplyBotsAttack() override;
    void ForceAttackDebug() override { ForceAttackDebug(BotsAttackType::CoreLogic); }
    void ForceAttackDebug(BotsAttackType attackType) override;

    void ReadSave(const BotsStorageData* data) override {
        _lastBotsAttackTime = data ? data->LastAttackTime : Foundation::Moment();
    }
    void WriteSave(BotsStorageData& saveData) override;
    void Dispose() override { _timer.Cancel(); }

private:
    // None, which the log tells, when bots are to leave the player alone.
    const BotDefinitionData* Definition() const;
    // Before his first lesson is over, the player is spared.
    bool HasBuilt() const;
    BotsTarget CatchUp(engine::TimeSpan interval);
    engine::Task<> ApplyAttacksOfAbsence(BotsTarget target);
    engine::Task<> StartTimer(int minutes);
    engine::Task<> ApplyBotAttack(engine::DateTime dateTime, BotsAttackType attack);
    // The player loses what the target has lost, in the call that stores the news of it: whatever ends the
    // game, he has both or neither. False when he keeps it: the server refuses, or he has finished or left
    // the kingdom by then.
    engine::Task<bool> Book(BotsTarget target);

    Foundation::Moment _lastBotsAttackTime;
    int _delayedAttacks = 0;
    std::vector<std::shared_ptr<const BotsTarget>> _lossesUnderway; // to the server
    engine::CancellationSource _timer;
    engine::Inject<BotsLogicService> _botsLogicService;
    engine::Inject<IBotsNewsService> _botsNewsService;
    engine::Inject<IBotsNewsNotifierService> _botsNewsNotifier;
    engine::Inject<IBotsSaveLoadService> _botsSaveLoadService;
    engine::Inject<IFakePlayersService> _fakePlayersService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    engine::Inject<Kingdom::IUpgradeStorage> _upgradeStorage;
    engine::Inject<Player::IPlayerStatisticManipulateDataService> _statistics;
};

}

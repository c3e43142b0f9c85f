#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/autobattle/IFoldEventNakamaSaveLoadService.hpp"
#include "features/autobattle/IFoldEventProgressService.hpp"
#include "features/blackjack/rewards/PaidHands.hpp"
#include "features/globalevents/RunSaveLoadService.hpp"

namespace Features::AutoBattle {

struct FoldEventProgressOpenSaveData {
    std::string FoldEventId;     // the run that it belongs to
    float GoalOpenFoldEvent = 0; // what was gathered
    bool IsFoldEventOpen = false;
};
BOOST_DESCRIBE_STRUCT(FoldEventProgressOpenSaveData, (), (FoldEventId, GoalOpenFoldEvent, IsFoldEventOpen))

struct FoldEventStorageData {
    FoldEventProgressOpenSaveData FoldAutoBattleSaveData;
};
BOOST_DESCRIBE_STRUCT(FoldEventStorageData, (), (FoldAutoBattleSaveData))

// The stored object.
class FoldEventNakamaSaveLoadService final : public GlobalEvents::RunSaveLoadService<FoldEventStorageData>,
                                             public IFoldEventNakamaSaveLoadService {
public:
    FoldEventNakamaSaveLoadService() : RunSaveLoadService("FoldEventSaveData", "FoldEvent") {}
};

class FoldEventProgressService final : public engine::Object,
                                       public IFoldEventProgressService,
                                       public SaveSystem::ISaveReader<FoldEventStorageData>,
                                       public SaveSystem::ISaveWriter<FoldEventStorageData> {
public:
    void Initialize(const std::string& foldEventId, std::int64_t reachToOpenEvent) override;
    void IncreaseProgress(float countCardsToFold) override;
    void ShowProgress() override;
    void CleanUp() override { _saved = {}; }
    void LoadData(float goalOpenFoldEvent, bool isFoldEventOpen, const std::string& foldEventId) override {
        _saved = {foldEventId, goalOpenFoldEvent, isFoldEventOpen};
    }
    bool IsFoldEventOpen() const override { return _saved.IsFoldEventOpen; }
    float CurrentProgress() const override;
    float GoalOpenFoldEvent() const override { return _saved.GoalOpenFoldEvent; }
    std::string FoldEventID() const override { return _saved.FoldEventId; }
    float ReachToFinishProgress() const override { return _reachToFinishProgress; }
    engine::Event<float>& OnUpdateProgress() override { return _onUpdateProgress; }
    engine::Event<bool>& OnFoldEventOpen() override { return _onFoldEventOpen; }

    void ReadSave(const FoldEventStorageData* data) override {
        _saved = data ? data->FoldAutoBattleSaveData : FoldEventProgressOpenSaveData();
    }
    void WriteSave(FoldEventStorageData& data) override { data.FoldAutoBattleSaveData = _saved; }

private:
    void CountHand(const BlackJack::HandPrize& prize);
    void Gather(float countCardsToFold);

    FoldEventProgressOpenSaveData _saved;
    float _reachToFinishProgress = 0;
    engine::Event<float> _onUpdateProgress;
    engine::Event<bool> _onFoldEventOpen;
    engine::Subscription _hands;
    engine::Inject<IFoldEventNakamaSaveLoadService> _saveLoadService;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

}

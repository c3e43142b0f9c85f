#pragma once

#include "features/boosters/BoosterSaveLoadService.hpp"
#include "features/boosters/IGlobalBoosterStorage.hpp"

namespace Features::Boosters {

class GlobalBoosterStorage final : public engine::Object,
                                   public IGlobalBoosterStorage,
                                   public SaveSystem::ISaveReader<BoosterStorageData>,
                                   public SaveSystem::ISaveWriter<BoosterStorageData> {
public:
    engine::Task<> Add(const Rewards::BoosterReward& reward, const std::string& id) override;
    engine::Task<> AddTimeTo(BoosterType boosterType, engine::TimeSpan time, const std::string& id) override;
    bool WasGiven(const std::string& id) const override;
    void Remove(BoosterType boosterType) override;
    std::vector<Rewards::BoosterReward> Load() override;

    void ReadSave(const BoosterStorageData* data) override { _data = data ? *data : BoosterStorageData(); }
    void WriteSave(BoosterStorageData& saveData) override { saveData = _data; }

private:
    void SetRight(engine::DateTime now);
    engine::Task<> SaveWith(const std::string& id);

    BoosterStorageData _data;
    engine::Inject<BoosterSaveLoadService> _boosterSaveLoadService;
};

}

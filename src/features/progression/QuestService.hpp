#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/progression/IQuestService.hpp"

namespace Features::Progression {

class QuestService final : public engine::Object, public IQuestService {
public:
    std::string GetQuestDescription(QuestType questType, int goal) const override;
    engine::Event<QuestType, int>& QuestUpdate() override { return _questUpdate; }
    void HandleProgressQuest(QuestType type, int progressIncrease) override {
        _questUpdate.Raise(type, progressIncrease);
    }

private:
    engine::Event<QuestType, int> _questUpdate;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

}

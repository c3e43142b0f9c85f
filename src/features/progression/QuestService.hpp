#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/progression/IQuestService.hpp"

#include <map>

namespace Features::Progression {

struct QuestIconsConfig {
    static constexpr const char* FileName = "progression/QuestIconsConfig";

    std::map<QuestType, engine::SpriteHandle> Icons;
};
BOOST_DESCRIBE_STRUCT(QuestIconsConfig, (), (Icons))

class QuestService final : public engine::Object, public IQuestService, public IQuestProgress {
public:
    std::string GetQuestDescription(QuestType questType, int goal) const override;
    engine::SpriteHandle GetQuestIcon(QuestType questType) const override;
    IQuestProgress& QuestUpdate() override { return *this; }
    engine::Subscription Subscribe(std::function<void(QuestType, int)> listener) override;
    void HandleProgressQuest(QuestType type, int progressIncrease) override {
        _questUpdate.Raise(type, progressIncrease);
    }
    engine::Task<> Warmup(engine::CancellationToken token) override;

private:
    engine::Event<QuestType, int> _questUpdate;
    engine::Config<QuestIconsConfig> _questIconsConfig;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

}

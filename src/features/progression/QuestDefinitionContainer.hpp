#pragma once

#include "balance/TableContainer.hpp"
#include "features/progression/IQuestService.hpp"

namespace Features::Progression {

struct QuestDefinitionData {
    QuestType Quest{};
    std::string Description; // {0} stands for the quest's goal
};
BOOST_DESCRIBE_STRUCT(QuestDefinitionData, (), (Quest, Description))

class QuestDefinitionContainer final : public Balance::TableContainer<QuestDefinitionData> {
public:
    static constexpr const char* TableName = "Main.QuestsDefinition";
    using TableContainer::TableContainer;
    const QuestDefinitionData* Get(QuestType questType) const {
        return FindBy(&QuestDefinitionData::Quest, questType);
    }
};

}

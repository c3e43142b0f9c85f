#pragma once

#include "balance/TableContainer.hpp"
#include "features/progression/IQuestService.hpp"

namespace Features::Progression {

struct QuestDefinitionData {
    QuestType Quest{};
    // {0} stands for the quest's goal. Before a "|" stands the text for the goal 1.
    std::string Description;
};
BOOST_DESCRIBE_STRUCT(QuestDefinitionData, (), (Quest, Description))

class QuestDefinitionContainer final : public Balance::TableContainer<QuestDefinitionData> {
public:
    static constexpr const char* TableName = "Main.QuestsDefinition";
    explicit QuestDefinitionContainer(std::vector<Row> rows)
        : TableContainer(OneOfEach(TableName, &Row::Quest, std::move(rows))) {}
    const QuestDefinitionData* Get(QuestType questType) const {
        return FindBy(&QuestDefinitionData::Quest, questType);
    }
};

}

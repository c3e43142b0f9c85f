#pragma once

#include "engine/templates/Templates.hpp"
#include "features/progression/achievements/AchievementQuestRowMonoComponent.hpp"

namespace Features::Progression {

// The quests of one day, one below the other: what can be claimed first, what was claimed last.
class AchievementQuestViewsLayoutControllerMonoComponent final : public engine::Component {
public:
    using Quest = std::shared_ptr<AchievementQuestModel>;
    engine::Event<AchievementQuestRowMonoComponent&, Quest> ClaimTapped;

    void Show(std::vector<Quest> quests);

private:
    AchievementQuestRowMonoComponent& SpawnRow(const Quest& quest);
    void ClaimNext();
    engine::Vector2 PlaceOf(std::size_t index) const { return {0, -float(index) * _distance}; }

    engine::TemplateHandle _row;
    float _distance = 201; // from row to row
    std::vector<engine::Ref<AchievementQuestRowMonoComponent>> _rows;
    engine::Subscriptions _claims;

    BOOST_DESCRIBE_CLASS(AchievementQuestViewsLayoutControllerMonoComponent, (), (), (), (_row, _distance))
};

}

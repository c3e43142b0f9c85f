#pragma once

#include "engine/templates/Templates.hpp"
#include "features/progression/achievements/AchievementQuestRowMonoComponent.hpp"
#include "ui/components/ClicksHandler.hpp"

namespace Features::Progression {

// The quests of one day, one below the other: what can be claimed first, what was claimed last.
class AchievementQuestViewsLayoutControllerMonoComponent final : public engine::Component {
public:
    using Quest = std::shared_ptr<AchievementQuestModel>;
    engine::Event<AchievementQuestRowMonoComponent&, Quest> ClaimTapped;

    void OnCreated() override;
    void OnUpdate() override;
    void Show(std::vector<Quest> quests);
    // The others close up. Not under a finger that taps on, so it waits until that has stopped.
    void MoveElementToLastPosition(AchievementQuestRowMonoComponent& row) { _leaving.emplace_back(row); }

private:
    AchievementQuestRowMonoComponent& SpawnRow(const Quest& quest);
    void MoveLeavingRows();
    // Who taps on there claims one quest after the other, whatever has come to lie there.
    void AwaitNextTap(engine::Vector3 place);
    void ClaimNext();
    engine::Vector2 PlaceOf(std::size_t index) const { return {0, -float(index) * _distance}; }

    engine::TemplateHandle _row;
    float _distance = 201; // from row to row
    engine::Ref<Ui::ClicksHandler> _nextClaim;
    std::vector<engine::Ref<AchievementQuestRowMonoComponent>> _rows, _leaving;
    double _tappedAt = 0; // in real time
    engine::Subscriptions _claims;
    engine::Subscription _nextTaps;

    BOOST_DESCRIBE_CLASS(AchievementQuestViewsLayoutControllerMonoComponent, (), (), (),
                         (_row, _distance, _nextClaim))
};

}

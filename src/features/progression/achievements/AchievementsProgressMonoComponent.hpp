#pragma once

#include "features/progression/achievements/AchievementsRewardMonoComponent.hpp"
#include "ui/widgets/MilestoneBar.hpp"

namespace Features::Progression {

// The road to the great chest: the medals of all quests together, and what they bring on the way.
class AchievementsProgressMonoComponent final : public engine::Component {
public:
    using Reward = std::shared_ptr<AchievementProgressRewardModel>;

    void OnCreated() override;
    void Show(std::vector<Reward> rewards, int score);
    // Fills the bar and lets those that were reached flash.
    engine::Task<> Advance(int score, std::vector<Reward> reached, engine::CancellationToken token);

private:
    engine::Ref<engine::Image> _fillBar;
    std::vector<engine::Ref<AchievementsRewardMonoComponent>> _views; // the last one is the great chest
    Ui::MilestoneBar _bar;
    std::vector<Reward> _rewards;

    BOOST_DESCRIBE_CLASS(AchievementsProgressMonoComponent, (), (), (), (_fillBar, _views))
};

}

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
    // The first new medal has landed. Counts the others and fills the bar; each of those that they have
    // reached flashes when its own number is there.
    engine::Task<> Advance(int score, std::vector<Reward> reached, engine::CancellationToken token);

private:
    void ShowScore(int score);
    engine::Task<> Unlock(std::size_t index, engine::CancellationToken token);

    engine::Ref<engine::Text> _score;
    engine::Ref<engine::Image> _fillBar;
    std::vector<engine::Ref<AchievementsRewardMonoComponent>> _views; // the last one is the great chest
    Ui::MilestoneBar _bar;
    std::vector<Reward> _rewards;
    int _shownScore = 0;
    engine::Tween _count;

    BOOST_DESCRIBE_CLASS(AchievementsProgressMonoComponent, (), (), (), (_score, _fillBar, _views))
};

}

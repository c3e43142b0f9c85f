#include "features/progression/achievements/AchievementsProgressMonoComponent.hpp"

#include "engine/tasks/Together.hpp"

#include <algorithm>

namespace Features::Progression {

using namespace engine;

void AchievementsProgressMonoComponent::OnCreated() { _bar = Ui::MilestoneBar(_fillBar); }

void AchievementsProgressMonoComponent::Show(std::vector<Reward> rewards, int score) {
    _rewards = std::move(rewards);
    _rewards.resize(std::min(_rewards.size(), _views.size()));
    for (std::size_t index = 0; index < _views.size(); ++index)
        _views[index]->Holder().SetActive(index < _rewards.size());
    std::vector<Ui::MilestoneBar::Milestone> milestones;
    for (std::size_t index = 0; index < _rewards.size(); ++index) {
        _views[index]->Show(*_rewards[index]);
        milestones.push_back(_bar.MilestoneAt(_rewards[index]->Score, _views[index]->Marker()));
    }
    _bar.SetMilestones(std::move(milestones));
    _bar.Show(score, 0);
}

Task<> AchievementsProgressMonoComponent::Advance(int score, std::vector<Reward> reached,
                                                  CancellationToken token) {
    _bar.Show(score, 0.3f);
    std::vector<Task<>> unlocks;
    for (std::size_t index = 0; index < _rewards.size(); ++index)
        if (std::ranges::count(reached, _rewards[index]) > 0)
            unlocks.push_back(_views[index]->Play(token));
    return WhenAll(std::move(unlocks));
}

}

#include "features/progression/achievements/AchievementsProgressMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/FrameLoop.hpp"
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
    _count.Kill();
    ShowScore(score);
}

void AchievementsProgressMonoComponent::ShowScore(int score) {
    _shownScore = score;
    _score->SetText(std::to_string(score));
}

Task<> AchievementsProgressMonoComponent::Advance(int score, std::vector<Reward> reached,
                                                  CancellationToken token) {
    _bar.Show(score, 0.3f);
    _count.Kill(); // of a claim just before
    _count = CountTo(std::min(_shownScore + 1, score), score, 0.25, [this](std::int64_t value) {
                 ShowScore(int(value));
             }).LinkTo(Holder());
    std::vector<Task<>> unlocks;
    for (std::size_t index = 0; index < _rewards.size(); ++index)
        if (std::ranges::count(reached, _rewards[index]) > 0)
            unlocks.push_back(Unlock(index, token));
    return WhenAll(std::move(unlocks));
}

Task<> AchievementsProgressMonoComponent::Unlock(std::size_t index, CancellationToken token) {
    co_await Until([this, score = _rewards[index]->Score] { return _shownScore >= score; }, token);
    co_await _views[index]->Play(token);
}

}

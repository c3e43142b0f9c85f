#include "features/progression/achievements/AchievementQuestViewMonoComponent.hpp"

#include "features/hints/RewardWithHint.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

#include <algorithm>

namespace Features::Progression {

using Foundation::TextToLettersConverter;

void AchievementQuestViewMonoComponent::OnCreated() {
    _bar = Ui::FillBarHorizontal(_fillBar);
    _bar.Initialize();
}

void AchievementQuestViewMonoComponent::Show(const AchievementQuestModel& quest) {
    _description->SetText(quest.Description);
    _icon->SetSprite(quest.Icon);
    ShowProgress(quest.CurrentProgress, quest.Goal);
    ShowRewards(quest.Rewards);
}

void AchievementQuestViewMonoComponent::ShowProgress(int progress, int goal) {
    constexpr float smallestShare = 0.15f; // less would be a crumb and no bar
    const int shown = std::clamp(progress, 0, std::max(goal, 0));
    const float share = goal > 0 ? float(shown) / float(goal) : 1;
    _bar.SetBarSizeFromNormalized(std::clamp(share, smallestShare, 1.0f), 0);
    _fillBar->Holder().SetActive(progress != 0);
    _progress->SetText(TextToLettersConverter::FormatProgress(shown, goal));
}

void AchievementQuestViewMonoComponent::ShowRewards(const Rewards::RewardsList& rewards) {
    _medal->Holder().SetActive(!rewards.empty());
    if (!rewards.empty())
        _medal->InitializeWithIcon(rewards.front());
    const bool hasSecond = rewards.size() > 1;
    _plus->SetActive(hasSecond);
    _reward->Holder().SetActive(hasSecond);
    if (hasSecond)
        Hints::ShowRewardWithHint(*_reward, rewards[1]);
}

}

#include "features/competitions/panel/TournamentBoardMemberView.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/text/PlayerNameConverter.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "ui/widgets/ShowName.hpp"

namespace Features::Competitions {

using namespace engine;

namespace {

void ShowReward(Rewards::RewardViewMonoComponent& view, const Rewards::SharedReward& reward) {
    view.Holder().SetActive(bool(reward));
    if (reward)
        view.Initialize(reward);
}

}

void TournamentBoardMemberView::Show(const TournamentRow& row) {
    const bool isPlayer = row.Member.IsPlayer;
    _memberPanel->SetSprite(isPlayer ? _playerPanelSprite : _memberPanelSprite);
    _memberFaceRing->SetSprite(isPlayer ? _playerRingSprite : _memberRingSprite);
    _memberNickname->SetColor(isPlayer ? _playerTextColor : _defaultTextColor);
    _memberSerialNumber->SetOutlineColor(isPlayer ? _playerTextColor : _defaultTextColor);
    _memberSerialNumber->SetShadowColor(isPlayer ? _playerTextColor : _defaultTextColor);
    _memberImage->SetSprite(row.Face);
    _memberScoreCount->SetText(Foundation::TextToLettersConverter::FormatWithSpace(row.Score));
    ShowPlace(row.Member);
    ShowRewards(row.Reward);
    ShowName(row.Member);
}

// Nearly as far as the first reward. The player reads more of his own name than of others'.
void TournamentBoardMemberView::ShowName(const TournamentMemberData& member) {
    RectTransform& place = _memberNickname->GetRect();
    float end = GetRect().Size().x;
    for (const auto& reward : {_energyRewardView, _moneyRewardView, _chestRewardView, _chestRewardView2})
        if (reward->Holder().IsActiveItself())
            end = reward->GetRect().AnchoredPosition().x - reward->GetRect().Size().x / 2;
    constexpr float gap = 18;
    place.SetSize({end - gap - place.AnchoredPosition().x, place.Size().y});
    constexpr int mostOfOwnName = 15;
    Ui::ShowName(*_memberNickname, member.PlayerName,
                 member.IsPlayer ? mostOfOwnName
                                 : Foundation::PlayerNameConverter::MAX_COUNT_SYMBOLS_NICKNAME);
}

// The player sees his number run to a new place.
void TournamentBoardMemberView::ShowPlace(const TournamentMemberData& member) {
    const int place = member.Number;
    for (int index = 0; index < int(_placesIcons.size()); ++index)
        _placesIcons[std::size_t(index)]->SetActive(place == index + 1);
    _memberSerialNumber->Holder().SetActive(place > int(_placesIcons.size()));
    const int before = std::exchange(_playersPlace, member.IsPlayer ? place : 0);
    const auto show = [text = _memberSerialNumber](std::int64_t number) {
        text->SetText(std::to_string(number));
    };
    _count.Kill();
    if (before && _playersPlace)
        _count = CountTo(before, place, 0.3, show).LinkTo(Holder());
    else
        show(place);
}

void TournamentBoardMemberView::ShowRewards(const TournamentRewardData& reward) {
    const auto chest = [&reward](std::size_t index) {
        return index < reward.ChestsData.size() ? reward.ChestsData[index] : nullptr;
    };
    ShowReward(*_moneyRewardView, reward.Money);
    ShowReward(*_energyRewardView, reward.Energy);
    ShowReward(*_chestRewardView, chest(0));
    ShowReward(*_chestRewardView2, chest(1));
}

}

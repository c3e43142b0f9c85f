#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/competitions/panel/TournamentRow.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/scroll/SimpleScrollItem.hpp"

namespace Features::Competitions {

struct TournamentBoardContext {};

// A member with his place and what it would pay. The player's own row is golden.
class TournamentBoardMemberView final : public Ui::SimpleScrollItem<TournamentRow, TournamentBoardContext> {
public:
    void Initialize(const TournamentRow& row, TournamentBoardContext&) override { Show(row); }
    void Show(const TournamentRow& row);

private:
    void ShowName(const TournamentMemberData& member);
    void ShowPlace(const TournamentMemberData& member);
    void ShowRewards(const TournamentRewardData& reward);

    int _playersPlace = 0; // while the row is the player's
    engine::Tween _count;
    engine::Ref<engine::Text> _memberSerialNumber, _memberNickname, _memberScoreCount;
    engine::Ref<engine::Image> _memberImage, _memberPanel, _memberFaceRing;
    engine::SpriteHandle _playerPanelSprite, _memberPanelSprite, _playerRingSprite, _memberRingSprite;
    engine::Color _playerTextColor, _defaultTextColor;
    std::vector<engine::Ref<engine::SceneObject>> _placesIcons; // of the first three
    engine::Ref<Rewards::RewardViewMonoComponent> _moneyRewardView, _energyRewardView, _chestRewardView,
        _chestRewardView2;

    BOOST_DESCRIBE_CLASS(TournamentBoardMemberView, (), (), (),
                         (_memberSerialNumber, _memberNickname, _memberScoreCount, _memberImage, _memberPanel,
                          _memberFaceRing, _playerPanelSprite, _memberPanelSprite, _playerRingSprite,
                          _memberRingSprite, _playerTextColor, _defaultTextColor, _placesIcons,
                          _moneyRewardView, _energyRewardView, _chestRewardView, _chestRewardView2))
};

}

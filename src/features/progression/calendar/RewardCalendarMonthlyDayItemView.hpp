#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Text.hpp"
#include "features/hints/BundleHintCallerMonoComponent.hpp"
#include "features/progression/RewardCalendarInGameData.hpp"
#include "rewards/GiftType.hpp"

namespace Features::Progression {

// A gift of the month above its day.
class RewardCalendarMonthlyDayItemView final : public engine::Component {
public:
    void Show(const RewardCalendarInGameData& entry) {
        _day->SetText(std::to_string(entry.Day));
        _gift->Get<Hints::BundleHintCallerMonoComponent>()->Initialize(entry.Rewards);
        SetClaimed(entry.IsClaimed);
    }
    // The gift jumps to this place, grows and waits to be opened.
    engine::Task<> PlayReached(engine::Vector3 place, engine::CancellationToken token) {
        SetClaimed(true);
        _gift->Holder().SetActive(true);
        engine::Sequence jump;
        jump.Append(JumpTo(*_gift, place, 200, 1, 0.5))
            .Join(ScaleTo(*_gift, 3, 0.5))
            .Append(engine::PunchScale(*_gift, engine::Vector3::All(0.3f), 0.5, 4))
            .LinkTo(Holder());
        return jump.Wait(std::move(token));
    }
    Rewards::GiftType GiftBoxType() const { return _giftBoxType; }
    const engine::RectTransform& Marker() const { return *_marker; }

private:
    // A reached marker lies on the bar, the others hang below it.
    void SetClaimed(bool isClaimed) {
        constexpr float unclaimedPlace = -24;
        _marker->SetAnchoredPosition({_marker->AnchoredPosition().x, isClaimed ? 0 : unclaimedPlace});
        _tickImage->SetActive(isClaimed);
        _day->Holder().SetActive(!isClaimed);
        _gift->Holder().SetActive(!isClaimed);
    }

    engine::Ref<engine::RectTransform> _marker;
    engine::Ref<engine::Text> _day;
    engine::Ref<engine::SceneObject> _tickImage;
    engine::Ref<engine::Transform> _gift;
    Rewards::GiftType _giftBoxType{};

    BOOST_DESCRIBE_CLASS(RewardCalendarMonthlyDayItemView, (), (), (),
                         (_marker, _day, _tickImage, _gift, _giftBoxType))
};

}

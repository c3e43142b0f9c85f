#include "features/autobattle/board/AutoBattleCardView.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Fades.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleCardView::Initialize(AutoBattleCardType type) {
    _type = type;
    const AutoBattleCardLook& look = _looks.at(type);
    _icon->SetSprite(look.Icon);
    const Vector2 size = look.Icon->Size;
    _icon->GetRect().SetSize({look.Width, look.Width * size.y / size.x});
    _light->SetColor(look.Light);
    _face->SetActive(false);
    _back->SetActive(true);
}

Task<> AutoBattleCardView::FlyTo(Vector3 place, CancellationToken token) {
    constexpr double seconds = 0.32;
    Transform& card = GetTransform();
    ScaleTo(card, 1, seconds).SetFrom(Vector3::All(0.7f)).SetEase(Ease::OutSine);
    Sequence turn;
    turn.Append(RotateLocalTo(card, {0, 90, -8}, seconds * 0.45));
    turn.AppendCallback([this] {
        _back->SetActive(false);
        _face->SetActive(true);
    });
    turn.Append(RotateLocalTo(card, {0, 0, 0}, seconds * 0.55).SetEase(Ease::OutBack));
    turn.LinkTo(*this);
    co_await MoveLocalTo(card, card.Parent()->ToLocal().Point(place), seconds)
        .SetEase(Ease::OutCubic)
        .Wait(token);
}

Task<> AutoBattleCardView::Strike(Vector3 place, double delay, CancellationToken token) {
    Transform& card = GetTransform();
    Holder().SetAsLastSibling();
    Sequence flight;
    flight.AppendInterval(delay);
    flight.Append(ScaleTo(card, 1.08f, 0.09).SetEase(Ease::OutSine));
    flight.Append(MoveTo(card, place, 0.2).SetEase(Ease::InCubic));
    flight.Join(ScaleTo(card, 0.5f, 0.2).SetEase(Ease::InCubic));
    co_await flight.Wait(token);
    Holder().SetActive(false);
}

Task<> AutoBattleCardView::Fade() { co_await FadeTo(*_group, 0, 0.14); }

Task<> AutoBattleCardView::TurnAway() {
    ScaleTo(GetTransform(), 0.8f, 0.12);
    FadeTo(*_group, 0, 0.12);
    co_await RotateLocalTo(GetTransform(), {30, -80, 0}, 0.12);
}

}

#include "ui/widgets/Bubble.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/scene/World.hpp"

namespace Ui {

using namespace engine;

void Bubble::OnCreated() {
    if (auto* button = Holder().Get<Button>())
        _taps = button->Clicked.Subscribe([this] { Hide(); });
}

void Bubble::Show() {
    for (Bubble* other : Holder().GetWorld().Root().GetAllInChildren<Bubble>())
        other->Hide();
    Holder().SetActive(true);
    ScaleTo(GetTransform(), 1, 0.2).SetFrom(Vector3::All(0.5f)).SetEase(Ease::OutBack);
    _leaving = ScaleTo(GetTransform(), 0, 0.15).SetDelay(_seconds).SetEase(Ease::InBack).OnComplete([this] {
        Holder().SetActive(false);
    });
}

void Bubble::Hide() {
    _leaving.Kill();
    Holder().SetActive(false);
}

}

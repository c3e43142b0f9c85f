#include "ui/components/TextShadowMonoComponent.hpp"

namespace Ui {

using namespace engine;

void TextShadowMonoComponent::OnUpdate() {
    if (!_target)
        return;
    const RectTransform& from = _target->GetRect();
    RectTransform& to = GetRect();
    to.SetPivot(from.Pivot());
    to.SetAnchors(from.AnchorMin(), from.AnchorMax());
    to.SetLocalRotation(from.LocalRotation());
    to.SetOffsetMin(from.OffsetMin() + Vector2(_offset.x, -_offset.y));
    to.SetOffsetMax(from.OffsetMax() + Vector2(0, -_offset.y));
    _shadow->SetText(_target->GetText());
    _shadow->SetAlignment(_target->Alignment());
    _shadow->SetMinimumSize(_target->MinimumSize());
    TextStyle style = _shadow->Style();
    style.Size = _target->FontSize();
    style.LineSpacing = _target->Style().LineSpacing;
    _shadow->SetStyle(style);
}

}

#include "engine/ui/Canvas.hpp"

#include "engine/drawing/DrawList.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "engine/ui/ClipMask.hpp"

#include <algorithm>

namespace engine {

void Canvas::SetCamera(Ref<Camera> camera) {
    _camera = std::move(camera);
    FitToCamera();
}

bool Canvas::IsNested() const {
    const SceneObject* parent = Holder().Parent();
    return parent && parent->GetInParents<Canvas>();
}

void Canvas::OnUpdate() { FitToCamera(); }

void Canvas::FitToCamera() {
    if (!_camera || IsNested())
        return;
    const Vector3 eye = _camera->GetTransform().Position();
    const float depth = GetRect().Position().z;
    GetRect().SetPosition({eye.x, eye.y, depth});
    const Vector2 visible = _camera->VisibleSize(depth - eye.z);
    const float scale = std::min(visible.x / ReferenceSize.x, visible.y / ReferenceSize.y);
    GetRect().SetLocalScale({scale, scale, scale});
    GetRect().SetSizeDelta(visible / scale);
}

const std::vector<Canvas::Step>& Canvas::Steps() {
    if (_stepsVersion != SceneObject::StructureVersion()) {
        _steps.clear();
        Collect(Holder());
        _stepsVersion = SceneObject::StructureVersion();
    }
    return _steps;
}

void Canvas::Collect(SceneObject& object) {
    Component* group = nullptr;
    Component* clip = nullptr;
    for (const auto& component : object.Components()) {
        if (!component->IsRunning())
            continue;
        if (auto* canvas = dynamic_cast<Canvas*>(component.Get());
            canvas && canvas != this && canvas->SortsItself())
            return;
        if (dynamic_cast<CanvasGroup*>(component.Get()))
            group = component.Get();
        else if (dynamic_cast<ClipMask*>(component.Get()))
            clip = component.Get();
    }
    using Kinds = Step::Kinds;
    if (group)
        _steps.push_back({Kinds::BeginGroup, group});
    for (const auto& component : object.Components())
        if (component->IsRunning() && !dynamic_cast<Canvas*>(component.Get()) &&
            dynamic_cast<Drawable*>(component.Get()))
            _steps.push_back({Kinds::Draw, component.Get()});
    if (clip)
        _steps.push_back({Kinds::BeginClip, clip});
    for (const auto& child : object.Children())
        if (child->IsActiveItself())
            Collect(*child);
    if (clip)
        _steps.push_back({Kinds::EndClip, clip});
    if (group)
        _steps.push_back({Kinds::EndGroup, group});
}

void Canvas::Draw(DrawList& list) {
    FitToCamera(); // it may have moved since the update
    const auto& steps = Steps();
    for (std::size_t index = 0; index < steps.size(); ++index) {
        const Step& step = steps[index];
        switch (step.Kind) {
        case Step::Kinds::Draw:
            list.Draw(*static_cast<Drawable*>(step.Part));
            break;
        case Step::Kinds::BeginGroup: {
            const auto* group = static_cast<CanvasGroup*>(step.Part);
            if (group->Alpha <= 0) { // nothing below shows, but for a group that has an alpha of its own
                const auto end = std::find_if(
                    steps.begin() + std::ptrdiff_t(index) + 1, steps.end(), [&](const Step& each) {
                        return (each.Kind == Step::Kinds::EndGroup && each.Part == step.Part) ||
                               (each.Kind == Step::Kinds::BeginGroup &&
                                static_cast<CanvasGroup*>(each.Part)->IgnoresParentGroups);
                    });
                if (end->Kind == Step::Kinds::EndGroup) {
                    index = std::size_t(end - steps.begin());
                    break;
                }
            }
            list.BeginGroup(group->Alpha, 0, group->IgnoresParentGroups);
            break;
        }
        case Step::Kinds::EndGroup:
            list.EndGroup();
            break;
        case Step::Kinds::BeginClip: {
            const auto* mask = static_cast<ClipMask*>(step.Part);
            const RectTransform& rect = mask->GetRect();
            list.BeginClip({rect.ToWorld(), rect.Rectangle(), mask->Softness});
            break;
        }
        case Step::Kinds::EndClip:
            list.EndClip();
            break;
        }
    }
}

std::vector<Graphic*> Canvas::FindAllAt(const ToLocal& toLocal) {
    std::vector<Graphic*> found;
    std::vector<bool> takesTaps{true}; // of the groups around
    int closedClips = 0;               // masks around that the place lies outside of
    const auto isInside = [&](const Component* part) {
        const RectTransform& rect = part->GetRect();
        return rect.Rectangle().Contains(toLocal(rect));
    };
    for (const Step& step : Steps()) {
        switch (step.Kind) {
        case Step::Kinds::Draw:
            if (auto* graphic = dynamic_cast<Graphic*>(step.Part);
                graphic && graphic->Raycasts() && takesTaps.back() && closedClips == 0 && isInside(graphic))
                found.push_back(graphic); // what comes later lies above
            break;
        case Step::Kinds::BeginGroup: {
            const auto* group = static_cast<CanvasGroup*>(step.Part);
            takesTaps.push_back(group->BlocksRaycasts && (takesTaps.back() || group->IgnoresParentGroups));
            break;
        }
        case Step::Kinds::EndGroup:
            takesTaps.pop_back();
            break;
        case Step::Kinds::BeginClip:
            closedClips += closedClips > 0 || !isInside(step.Part);
            break;
        case Step::Kinds::EndClip:
            closedClips -= closedClips > 0;
            break;
        }
    }
    std::ranges::reverse(found);
    return found;
}

}

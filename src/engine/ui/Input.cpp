#include "engine/ui/Input.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/ui/Button.hpp"
#include "engine/ui/Canvas.hpp"
#include "engine/ui/TapArea.hpp"

#include <algorithm>
#include <limits>

namespace engine {

// A line from the eye through a pixel; each flat thing is met where the line crosses its own plane.
struct Input::Ray {
    Vector3 From, To;

    // Outside of everything for what has shrunk to nothing.
    Vector2 OnPlaneOf(const Transform& transform) const {
        if (const Vector3 scale = transform.WorldScale(); scale.x * scale.y * scale.z == 0)
            return Vector2(1, 1) * std::numeric_limits<float>::infinity();
        const Matrix4 toLocal = transform.ToLocal();
        const Vector3 from = toLocal.Point(From), to = toLocal.Point(To);
        const float depth = to.z - from.z;
        return depth == 0 ? from.XY() : Mix(from, to, -from.z / depth).XY();
    }
};

namespace {

// What covers what: the same order in which things are drawn, from the front.
struct Cover {
    int Layer, Order;
    float Depth;
    std::size_t Place;
    Canvas* OfCanvas;
    TapArea* Area;

    bool IsInFrontOf(const Cover& other) const {
        if (Layer != other.Layer)
            return Layer > other.Layer;
        if (Order != other.Order)
            return Order > other.Order;
        if (Depth != other.Depth)
            return Depth < other.Depth;
        return Place > other.Place;
    }
};

void CollectCovers(SceneObject& object, std::vector<Cover>& covers) {
    if (!object.IsActiveItself())
        return;
    for (const auto& component : object.Components()) {
        if (!component->IsRunning())
            continue;
        const float depth = object.GetTransform().Position().z;
        if (auto* canvas = dynamic_cast<Canvas*>(component.Get()); canvas && canvas->SortsItself())
            covers.push_back({canvas->Layer(), canvas->Order(), depth, covers.size(), canvas, nullptr});
        else if (auto* area = dynamic_cast<TapArea*>(component.Get())) {
            const auto* drawable = object.GetInChildren<Drawable>();
            covers.push_back({drawable ? drawable->Layer() : 0, drawable ? drawable->Order() : 0, depth,
                              covers.size(), nullptr, area});
        }
    }
    for (const auto& child : object.Children())
        CollectCovers(*child, covers);
}

template <class Call>
void RunLogged(const Call& call) {
    try {
        call();
    } catch (...) {
        DebugLog::Error("A tap was not answered: " + ErrorText(std::current_exception()));
    }
}

}

Input::Input(World& world, Ref<Camera> camera)
    : _world(world),
      _camera(std::move(camera)),
      _watch(world.Loop().Every(FramePoint::EndOfFrame, [this] { WatchTappedPlace(); })) {}

Input::Ray Input::RayAt(Vector2 screen) const {
    const float eye = _camera->GetTransform().Position().z;
    return {_camera->ScreenToWorld(screen, eye + 1), _camera->ScreenToWorld(screen, eye + 100)};
}

std::vector<Component*> Input::HitsOf(const Ray& ray) const {
    std::vector<Cover> covers;
    CollectCovers(_world.Root(), covers);
    std::ranges::sort(covers, [](const Cover& a, const Cover& b) { return a.IsInFrontOf(b); });
    std::vector<Component*> hits;
    for (const Cover& cover : covers)
        if (cover.OfCanvas)
            std::ranges::copy(cover.OfCanvas->FindAllAt(
                                  [&](const Transform& transform) { return ray.OnPlaneOf(transform); }),
                              std::back_inserter(hits));
        else if (cover.Area->Contains(ray.OnPlaneOf(cover.Area->GetTransform())))
            hits.push_back(cover.Area);
    return hits;
}

SceneObject* Input::FindAt(Vector2 screen, Vector3* worldPlace) const {
    if (!_camera)
        return nullptr;
    const Ray ray = RayAt(screen);
    const auto hits = HitsOf(ray);
    if (worldPlace)
        *worldPlace =
            hits.empty()
                ? _camera->ScreenToWorld(screen)
                : hits[0]->GetTransform().ToWorld().Point(Vector3(ray.OnPlaneOf(hits[0]->GetTransform())));
    return hits.empty() ? nullptr : &hits[0]->Holder();
}

std::vector<SceneObject*> Input::FindAllAt(Vector2 screen) const {
    std::vector<SceneObject*> objects;
    if (_camera)
        for (const Component* hit : HitsOf(RayAt(screen)))
            objects.push_back(&hit->Holder());
    return objects;
}

template <class Handler, class Call>
SceneObject* Input::Send(SceneObject* target, const Call& call) {
    for (; target; target = target->Parent()) {
        bool isHeard = false;
        for (const auto& component : std::vector(target->Components()))
            if (auto* handler = dynamic_cast<Handler*>(component.Get()); handler && component->IsRunning()) {
                isHeard = true;
                RunLogged([&] { call(*handler); });
            }
        if (isHeard)
            return target;
    }
    return nullptr;
}

namespace {

template <class Condition>
SceneObject* FindFrom(SceneObject* target, const Condition& condition) {
    for (; target; target = target->Parent())
        for (const auto& component : target->Components())
            if (component->IsRunning() && condition(component.Get()))
                return target;
    return nullptr;
}

template <class... Handlers>
SceneObject* FindListener(SceneObject* target) {
    return FindFrom(target, [](Component* component) { return (dynamic_cast<Handlers*>(component) || ...); });
}

SceneObject* FindTappable(SceneObject* target) {
    return FindListener<IPointerClickHandler, IPointerDownHandler>(target);
}

SceneObject* FindList(SceneObject* target, bool (IDragHandler::*isWanted)() const) {
    return FindFrom(target, [isWanted](Component* component) {
        const auto* list = dynamic_cast<IDragHandler*>(component);
        return list && (list->*isWanted)();
    });
}

}

void Input::UpdateHit() { _event.Hit = FindAt(_event.Screen); }

bool Input::IsTappedPlace(Vector2 screen) const {
    return _tappedPlace.IsWatched(_world.Loop().RealTime()) && IsNear(_tappedPlace.Where(), screen);
}

void Input::WatchTappedPlace() {
    if (const double now = _world.Loop().RealTime(); _tappedPlace.IsWatched(now))
        _tappedPlace.See(FindTappable(FindAt(_tappedPlace.Where())), now);
}

bool Input::WasRead(Vector2 screen, SceneObject* hit) const {
    SceneObject* const target = FindTappable(hit);
    const auto* button = target ? target->Get<Button>() : nullptr;
    if (!button)
        return true;
    const double now = _world.Loop().RealTime();
    return button->IsRead() && (!IsTappedPlace(screen) || _tappedPlace.WasRead(*button, now));
}

// Many people tap twice where one tap is enough. The second tap is meant for what lay there at the first, so
// it finds nothing else, unless the first has only moved the list in which both lie. And many tap on and on:
// what comes to lie there must have been seen.
SceneObject* Input::TakeTap(SceneObject* hit) {
    constexpr double quick = 0.3; // seconds from one to the next
    SceneObject* const target = FindTappable(hit);
    SceneObject* const list = FindList(hit, &IDragHandler::CanBeDragged);
    const double now = _world.Loop().RealTime();
    const bool isSecond = now - _lastTap.Time < quick && IsNear(_lastTap.Place, _event.Screen);
    const bool isMeant = _lastTap.Target == target || (list && _lastTap.List == list);
    const bool isTaken = isMeant || (!isSecond && WasRead(_event.Screen, hit));
    if (IsTappedPlace(_event.Screen))
        _tappedPlace.TapAgain(_event.Screen, target, now);
    else
        _tappedPlace = {_event.Screen, target, now};
    if (isTaken && target)
        _lastTap = {now, _event.Screen, target, list};
    return isTaken ? hit : nullptr;
}

void Input::Press(Vector2 screen) {
    if (_isPressed)
        return;
    _isPressed = true;
    _event = {.Screen = screen, .PressedAt = screen};
    _event.Hit = FindAt(screen, &_event.World);
    _pressedDepth = _event.World.z;
    if (_focused && FindListener<IKeyHandler>(_event.Hit.Get()) != &_focused->Holder())
        Focus(nullptr);
    SceneObject* const hit = _event.Hit.Get();
    SceneObject* const gliding = FindList(hit, &IDragHandler::IsGliding);
    SceneObject* const tapped = gliding ? nullptr : TakeTap(hit);
    _dragged = gliding ? gliding : FindList(hit, &IDragHandler::CanBeDragged);
    _clickable = FindListener<IPointerClickHandler>(tapped);
    if (_clickable)
        _pressedSpot = _clickable->GetTransform().ToLocal().Point(_event.World);
    _pressed = Send<IPointerDownHandler>(
        gliding ? gliding : tapped, [this](IPointerDownHandler& handler) { handler.OnPointerDown(_event); });
    if (!_pressed)
        _pressed = _clickable;
    FingerDown.Raise();
}

void Input::LetGo() {
    const Ref<SceneObject> pressed = std::exchange(_pressed, nullptr);
    Send<IPointerUpHandler>(pressed.Get(),
                            [this](IPointerUpHandler& handler) { handler.OnPointerUp(_event); });
}

void Input::BeginDrag() {
    _event.IsDragging = true;
    if (!_dragged)
        return;
    _tappedPlace = {}; // who scrolls looks at what comes
    // The list that is dragged takes the finger away from the button on which the drag began.
    if (_clickable && _clickable != _dragged)
        _clickable = nullptr;
    if (_pressed != _dragged)
        LetGo();
    Send<IBeginDragHandler>(_dragged.Get(),
                            [this](IBeginDragHandler& handler) { handler.OnBeginDrag(_event); });
}

void Input::Move(Vector2 screen) {
    // Over a list that has nowhere to go, the finger may slip a little farther before it loses its button.
    constexpr float farthestSlip = 0.02f; // of the screen's height
    _event.Delta = screen - _event.Screen;
    _event.Screen = screen;
    if (!_isPressed || _event.Delta == Vector2())
        return;
    UpdateHit();
    if (_camera) {
        const Vector3 world = _camera->ScreenToWorld(screen, _pressedDepth);
        _event.WorldDelta = world - std::exchange(_event.World, world);
    }
    if (!_event.IsDragging && (screen - _event.PressedAt).Length() > DragThreshold * ScreenHeight())
        BeginDrag();
    if (!_dragged && (screen - _event.PressedAt).Length() > farthestSlip * ScreenHeight() &&
        FindListener<IDragHandler>(_clickable.Get())) {
        _clickable = nullptr;
        LetGo();
    }
    if (_event.IsDragging && FindListener<IPointerDownHandler>(_event.Hit.Get()) != _pressed.Get())
        LetGo(); // the finger has left what it held
    if (_event.IsDragging && _dragged)
        Send<IDragHandler>(_dragged.Get(), [this](IDragHandler& handler) { handler.OnDrag(_event); });
}

void Input::Release() {
    if (!std::exchange(_isPressed, false))
        return;
    _releasedAt = _world.Loop().Time();
    _event.Delta = {};
    _event.WorldDelta = {};
    // A button gives way under the finger, which may so come to lie beside its edge.
    const bool isTap = _clickable && _camera && !_event.IsDragging;
    _event.Hit =
        FindAt(isTap ? _camera->WorldToScreen(_clickable->GetTransform().ToWorld().Point(_pressedSpot))
                     : _event.Screen);
    LetGo();
    if (_clickable && FindListener<IPointerClickHandler>(_event.Hit.Get()) == _clickable.Get())
        Send<IPointerClickHandler>(_clickable.Get(),
                                   [this](IPointerClickHandler& handler) { handler.OnPointerClick(_event); });
    if (_event.IsDragging && _dragged)
        Send<IEndDragHandler>(_dragged.Get(),
                              [this](IEndDragHandler& handler) { handler.OnEndDrag(_event); });
    _clickable = _dragged = nullptr;
}

void Input::Cancel() {
    _clickable = nullptr;
    Release();
}

void Input::Wheel(Vector2 screen, float steps) {
    _event.Screen = screen;
    UpdateHit();
    Send<IWheelHandler>(_event.Hit.Get(), [&](IWheelHandler& handler) { handler.OnWheel(_event, steps); });
}

void Input::PressKey(Key key) {
    if (auto* handler = dynamic_cast<IKeyHandler*>(_focused.Get()))
        RunLogged([&] { handler->OnKey(key); });
}

void Input::EnterText(const std::string& text) {
    if (auto* handler = dynamic_cast<IKeyHandler*>(_focused.Get()))
        RunLogged([&] { handler->OnText(text); });
}

void Input::Focus(Ref<Component> component) {
    if (_focused == component)
        return;
    const Ref<Component> before = std::exchange(_focused, std::move(component));
    if (auto* handler = dynamic_cast<IKeyHandler*>(before.Get()))
        RunLogged([&] { handler->OnFocusLost(); });
}

}

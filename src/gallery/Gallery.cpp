#include "gallery/Gallery.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/scene/World.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "gallery/EffectsScene.hpp"
#include "ui/components/AddUiComponents.hpp"

#include <cmath>

namespace Gallery {

using namespace engine;
using Foundation::TextToLettersConverter;

namespace {

Task<> FlyCoin(Ref<SceneObject> coin, Vector3 target, double delay, int index) {
    Transform& transform = coin->GetTransform();
    const float angle = float(index) * 2.4f;
    const Vector3 spread{std::cos(angle) * (1 + 0.15f * float(index % 7)), std::sin(angle) * 1.2f, 0};
    ScaleTo(transform, 1, 0.2).SetFrom({}).SetEase(Ease::OutBack).SetDelay(delay);
    co_await MoveTo(transform, transform.Position() + spread, 0.35).SetEase(Ease::OutCubic).SetDelay(delay);
    ScaleTo(transform, 0.7f, 0.5).SetEase(Ease::InQuad);
    const Vector3 middle = (transform.Position() + target) * 0.5f + Vector3(spread.x, 0.5f, 0);
    co_await MoveAlong(transform, {middle, target}, 0.5).SetEase(Ease::InQuad);
    coin->Destroy();
}

}

void Gallery::OnCreated() {
    _subscriptions += _coinsButton->Clicked.Subscribe([this] { Collect(); });
    _subscriptions += _flipButton->Clicked.Subscribe([this] { Flip(); });
    _subscriptions += _tiltButton->Clicked.Subscribe([this] { Tilt(); });
    _subscriptions += _listButton->Clicked.Subscribe([this] { ShowList(); });
    _subscriptions +=
        _listPanel->Find("CloseButton")->Get<Button>()->Clicked.Subscribe([this] { HideList(); });
    for (int number = 1; number <= 100; ++number)
        _row.Instantiate<GalleryRow>(_list->Holder()).Show(number);
}

void Gallery::OnStarted() {
    _money->SetText(TextToLettersConverter::FormatWithSpace(_balance));
    ResizeTo(*_bar, {460, -16}, 1.2).SetFrom({60, -16}).SetEase(Ease::OutCubic);
    ResizeTo(*_greenBar, {624, -16}, 3).SetFrom({60, -16}).SetLoops(-1, Loop::Yoyo).SetEase(Ease::InOutSine);
    Sequence breath;
    breath.Append(ScaleTo(_card->GetTransform(), 1.04f, 1).SetEase(Ease::InOutSine)).SetLoops(-1, Loop::Yoyo);
    breath.LinkTo(_card->Holder());
}

Task<> Gallery::Collect() {
    const Vector3 target = _coinTarget->Position();
    const long long before = _balance;
    _balance += 7500;
    std::vector<Task<>> flights;
    for (int index = 0; index < 16; ++index) {
        SceneObject& coin = _coin.Instantiate(_burst->Holder());
        flights.push_back(FlyCoin(coin, target, index * 0.03, index));
    }
    co_await Seconds(0.9, DestroyToken());
    PunchScale(*_coinTarget, {0.25f, 0.25f, 0}, 0.5, 6);
    Change<float>([] { return 0.0f; },
                  [this, before](const float& share) {
                      _money->SetText(TextToLettersConverter::FormatWithSpace(
                          before + std::llround(double(share) * 7500)));
                  },
                  1, 0.7)
        .LinkTo(Holder());
    co_await WhenAll(std::move(flights));
}

Task<> Gallery::Flip() {
    if (std::exchange(_isFlipping, true))
        co_return;
    Transform& card = *_card;
    MoveLocalYTo(card, 60, 0.2).SetLoops(2, Loop::Yoyo);
    co_await RotateLocalTo(card, {0, 90, 0}, 0.18).SetEase(Ease::InQuad);
    const bool isFaceUp = _face->IsActive();
    _face->SetActive(!isFaceUp);
    _back->SetActive(isFaceUp);
    card.SetLocalAngles({0, -90, 0});
    co_await Change<float>([] { return -90.0f; },
                           [&card](const float& angle) {
                               card.SetLocalAngles({0, angle, 0});
                           },
                           0, 0.25)
        .SetEase(Ease::OutBack)
        .LinkTo(card.Holder());
    _sparkles->Play();
    _isFlipping = false;
}

void Gallery::Tilt() {
    Get<Canvas>()->GetCamera()->SetOrthographic(false);
    const bool isUpright = _card->LocalRotation() == Rotation();
    RotateLocalTo(*_card, isUpright ? Vector3(25, 40, 0) : Vector3(), 0.5).SetEase(Ease::OutBack);
}

void Gallery::ShowList() {
    _listPanel->SetActive(true);
    Transform& panel = _listPanel->GetTransform();
    ScaleTo(panel, 1, 0.25).SetFrom(Vector3::All(0.8f)).SetEase(Ease::OutBack);
}

void Gallery::HideList() { _listPanel->SetActive(false); }

void GalleryRow::Show(int number) {
    static const char* const icons[] = {"icons/star", "icons/gem", "icons/cup", "icons/gift", "icons/key"};
    _label->SetText("Row number " + std::to_string(number));
    _icon->SetSprite(Sprites::Get(icons[number % 5]));
}

void AddGalleryComponents() {
    Ui::AddUiComponents();
    ComponentTypes::Add<EffectsScene, Gallery, GalleryRow>();
}

}

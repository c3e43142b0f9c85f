#include "gallery/EffectsScene.hpp"

#include "boot/camera/CameraService.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/ui/Canvas.hpp"
#include "presentation/InstallPresentation.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"
#include "savesystem/PlayerSaveLoadService.hpp"

namespace Gallery {

using namespace engine;
using Presentation::EffectName;
using Presentation::LevelFlyingEffect;

namespace {

class SceneCanvas final : public Object, public Presentation::IEffectsCanvas {
public:
    explicit SceneCanvas(Ref<SceneObject> root) : _root(std::move(root)) {}
    SceneObject& UIRoot() const override { return *_root; }

private:
    Ref<SceneObject> _root;
};

}

void OpenEffectsScene(Session& session, Vector2 screenSize) {
    Scope& scope = session.GetScope();
    scope.Bind<SaveSystem::PlayerSaveLoadService, SaveSystem::IPlayerSaveLoadService>();
    scope.Bind<Boot::CameraService, Boot::ICameraService>();
    Presentation::InstallPresentation(scope);
    auto& camera = scope.Get<Boot::ICameraService>();
    camera.Initialize({});
    camera.MainCamera()->SetScreenSize(screenSize);
    auto& canvas = TemplateHandle("gallery/Effects").Instantiate<Canvas>(session.GetWorld().Root());
    canvas.SetCamera(camera.MainCamera());
    scope.Bind<SceneCanvas, Presentation::IEffectsCanvas>(Ref<SceneObject>(canvas.Holder()));
    Presentation::WarmUpPresentation(scope, {});
    scope.Get<Presentation::ISoundsService>().Initialize();
}

void EffectsScene::OnTap(Ref<Button>& button, std::function<void()> action) {
    _subscriptions += button->Clicked.Subscribe(std::move(action));
}

void EffectsScene::OnCreated() {
    OnTap(_coinsButton, [this] { Fly(_coins, "icons/coin"); });
    OnTap(_shieldsButton, [this] { Fly(_shields, "icons/shield"); });
    OnTap(_energyButton, [this] {
        _flyingEffectsService->PlayBoilingFlyingEnergyElement(*_from, *_energy, Sprites::Get("icons/energy"),
                                                              5);
    });
    OnTap(_textButton, [this] { _disappearingTextService->ShowMessage("+1 200", _from->Position(), 1); });
    OnTap(_infoButton,
          [this] { _disappearingTextService->ShowWhiteInfoMessage("+3 hearts", _from->Position(), 1); });
    OnTap(_winButton, [this] { Win(); });
    OnTap(_effectButton, [this] { ShowNextEffect(); });
    OnTap(_handButton, [this] {
        _tutorialFactory->SpawnHand(Holder())
            .GetInChildren<Presentation::HandTransformResolverMonoComponent>()
            ->SetPositionUI(*_from);
    });
    OnTap(_cardButton, [this] {
        SceneObject& card = TemplateHandle("gallery/GlowingCard").Instantiate(Holder().GetWorld().Root());
        _cardGlow = _effectsService->AddEffect(TemplateHandle("effects/CardGlow"), EffectName::EventPoof);
        const auto glow = _effectsService->GetEffect(EffectName::EventPoof);
        glow->GetTransform().SetPosition(card.GetTransform().Position() + Vector3(0, 0, 0.5f));
        glow->PlayWithoutRelease();
    });
    OnTap(_crowdButton, [this] { ShowCrowd(); });
    OnTap(_crownsButton, [this] { SendCrowns(); });
}

void EffectsScene::ShowCrowd() {
    for (int count = 0; count < 25; ++count) {
        Fly(count % 2 ? _coins : _shields, count % 2 ? "icons/coin" : "icons/shield");
        const auto effect = _effectsService->GetEffect(EffectName(count));
        effect->GetTransform().SetPosition({float(count % 5 - 2) * 2, float(count / 5 - 2) * 2, -3});
        effect->Play();
    }
}

void EffectsScene::Fly(const Ref<RectTransform>& to, std::string_view icon) {
    _flyingEffectsService->PlayBoilingFlyingElements(*_from, *to, Sprites::Get(icon), 1200);
}

Task<> EffectsScene::Win() {
    _disappearingTextService->ShowMessageWithTitle("+7 500", _from->Position(), 1);
    _effectsService->PlayConfettiOnBordersOfScreen(DestroyToken(), true);
    co_await Seconds(1.5, DestroyToken());
    Fly(_coins, "icons/coin");
}

Task<> EffectsScene::SendCrowns() {
    co_await _flyingEffectsService->PlayLinearFlyingElements(*_from, *_coins, Sprites::Get("icons/crown"),
                                                             DestroyToken(), 5);
    LevelFlyingEffect& crowns = _flyingEffectsService->LevelEffect();
    crowns.SetCounter(*this);
    co_await crowns.Play(_from->Position(), DestroyToken());
}

void EffectsScene::ShowNextEffect() {
    const auto names = TypeOf<EffectName>().Values;
    const EffectName name = EffectName(names[std::size_t(_effect++) % names.size()].Value);
    _effectText->SetText(NameOf(name));
    if (_shownEffect)
        _shownEffect->Release(); // some play until they are told to end
    _shownEffect = _effectsService->GetEffect(name);
    if (!_shownEffect)
        return;
    _shownEffect->GetTransform().SetPosition({_from->Position().x, _from->Position().y, -3});
    _shownEffect->Play();
}

}

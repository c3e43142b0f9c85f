#pragma once

#include "ui/UiGame.hpp"
#include "ui/menu/MenusInstaller.hpp"

#include "engine/window/Desktop.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/toggles/ToggleViewMonoComponent.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/IPanelStorage.hpp"

class TestDesktop final : public engine::Object, public engine::IDesktop {
public:
    void CopyText(const std::string& text) override { Copied = text; }
    void OpenLink(const std::string& address) override { Opened = address; }

    std::string Copied, Opened;
};

class TestSounds final : public engine::Object, public Presentation::ISoundsService {
public:
    engine::Task<> Initialize() override { return {}; }
    void PlayAudio(Presentation::SoundsGroupName, Presentation::AudioClipName,
                   Presentation::SoundType) override {}
    engine::Task<> MuteSounds(bool isMute) override {
        AreSoundsMuted = isMute;
        return {};
    }
    engine::Task<> MuteMusic(bool isMute) override {
        IsMusicMuted = isMute;
        return {};
    }
    bool SoundsIsMute() const override { return AreSoundsMuted; }
    bool MusicIsMute() const override { return IsMusicMuted; }

    bool AreSoundsMuted = false, IsMusicMuted = false;
};

// A game that can open the menu and the settings.
class MenuGame : public UiGame {
protected:
    MenuGame() {
        Ui::AddMenuPanels();
        engine::ComponentTypes::Add<Presentation::ToggleViewMonoComponent>();
        engine::Scope& scope = Game.GetScope();
        Ui::InstallMenus(scope);
        scope.Bind<TestDesktop, engine::IDesktop>();
        scope.Bind<TestSounds, Presentation::ISoundsService>();
        Await(Get<Ui::IPanelStorage>().WarmUp({}));
    }
    template <class Presenter>
    engine::Share<Presenter> Open(Global::PanelName panelName) {
        const auto opening = Panels.OpenPanelWithPresenter<Presenter>(panelName);
        Run(1);
        return opening.Result();
    }

    Ui::IPanelService& Panels = Get<Ui::IPanelService>();
};

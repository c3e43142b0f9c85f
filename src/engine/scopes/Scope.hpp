#pragma once

#include "engine/base/Event.hpp"
#include "engine/base/Object.hpp"
#include "engine/tasks/Cancellation.hpp"

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

// A service that ends more than its tasks and subscriptions when its scope closes.
class IDisposable {
public:
    virtual void Dispose() = 0;

protected:
    ~IDisposable() = default;
};

// Somebody asked for a service that no scope above him binds.
class NotBoundError : public std::logic_error {
public:
    using std::logic_error::logic_error;
};

class OpenScope;

// Creates and owns the services of one part of the game: of the whole project, a game mode, one run of an
// event. A service is made when it is first asked for; what a scope does not bind, its parent may.
class Scope final : public Object {
public:
    static OpenScope OpenRoot(std::string name);
    OpenScope OpenChild(std::string name);

    // Binds one instance of Service, made later from the arguments, under its own class and the given
    // interfaces. A later binding of the same interface hides the earlier one, and All() finds both.
    template <class Service, class... Interfaces, class... Args>
    void Bind(Args... args) {
        BindAs<Service, Interfaces...>("", std::move(args)...);
    }
    // The same under a text id, for several instances of one class or interface.
    template <class Service, class... Interfaces, class... Args>
    void BindAs(std::string_view id, Args... args) {
        Binding& binding = AddBinding(TypeName<Service>(), id);
        binding.Make = [args...](Scope& scope) mutable {
            auto place = std::make_unique<ServicePlace<Service>>();
            void* service = place->Create(scope, std::move(args)...);
            scope.Keep(std::move(place));
            return service;
        };
        AddContracts<Service, Service, Interfaces...>(binding);
    }
    // Binds an object that lives elsewhere, such as a test's double.
    template <class Contract>
    void BindInstance(Contract& instance, std::string_view id = {}) {
        Binding& binding = AddBinding(TypeName<Contract>(), id);
        binding.Instance = &instance;
        AddContracts<Contract, Contract>(binding);
    }
    template <class Contract>
    void BindInstance(const Share<Contract>& instance, std::string_view id = {}) {
        BindInstance(*instance.Get(), id);
        Hold(instance.Held());
    }
    // Forgets the bindings of this contract in this scope; an instance that was made lives on.
    template <class Contract>
    void Unbind(std::string_view id = {}) {
        RemoveContract(KeyOf<Contract>(), id);
    }

    template <class Contract>
    Contract& Get(std::string_view id = {}) {
        return *static_cast<Contract*>(GetService({KeyOf<Contract>(), id}, TypeName<Contract>(), {}));
    }
    // None when nobody binds it.
    template <class Contract>
    Contract* Find(std::string_view id = {}) {
        return static_cast<Contract*>(FindService({KeyOf<Contract>(), id}));
    }
    // All instances of this scope and its parents, the outermost scope's first, in the order of their
    // binding.
    template <class Contract>
    std::vector<Contract*> All() {
        std::vector<Contract*> all;
        for (void* service : FindAll(KeyOf<Contract>()))
            all.push_back(static_cast<Contract*>(service));
        return all;
    }

    // Makes an object that is not bound but gets its services from here, such as a state or a row of an
    // event.
    template <class T, class... Args>
    Share<T> Create(Args&&... args) {
        return MakeIn<T>(this, OwnLifetime(), std::forward<Args>(args)...);
    }

    const std::string& Name() const { return _name; }
    // Cancelled when the scope closes.
    CancellationToken Token() const { return _lifetime.Token(); }
    // For what lives outside but needs the scope's services: the last moment at which they are there.
    Event<>& Closing() { return _closing; }
    bool IsClosed() const { return _isClosed; }

    // Used by Inject.
    void* GetForField(TypeKey contract, std::string_view id, std::string_view name,
                      std::string_view requester) {
        return GetService({contract, id}, name, requester);
    }

    // OpenRoot and OpenChild make scopes, and see that they are closed.
    Scope(std::string name, Scope* parent);
    ~Scope() override;

private:
    friend class OpenScope;

    struct Request {
        TypeKey Contract;
        std::string_view Id;
    };
    struct BoundContract {
        TypeKey Key;
        void* (*Cast)(void* service);
    };
    struct Binding {
        std::string_view ServiceName;
        std::string Id;
        std::vector<BoundContract> Contracts;
        std::function<void*(Scope&)> Make;
        void* Instance = nullptr;
        bool IsBeingMade = false;
    };
    // Services share the count of their scope: what one of them uses lives as long as it does.
    struct IServicePlace {
        virtual ~IServicePlace() = default;
        virtual void Dispose() = 0;
    };
    template <class Service>
    struct ServicePlace final : IServicePlace {
        template <class... Args>
        void* Create(Scope& scope, Args&&... args) {
            const Creation creation(scope.OwnLifetime(), Memory, sizeof(Service), &scope,
                                    TypeName<Service>());
            return Object = new (Memory) Service(std::forward<Args>(args)...);
        }
        ~ServicePlace() override {
            if (Object)
                Object->~Service();
        }
        void Dispose() override {
            if constexpr (std::derived_from<Service, IDisposable>)
                Object->Dispose();
        }
        Service* Object = nullptr;
        alignas(Service) std::byte Memory[sizeof(Service)];
    };

    template <class Service, class... Contracts>
    void AddContracts(Binding& binding) {
        (binding.Contracts.push_back({KeyOf<Contracts>(),
                                      [](void* service) -> void* {
                                          return static_cast<Contracts*>(static_cast<Service*>(service));
                                      }}),
         ...);
    }

    Binding& AddBinding(std::string_view serviceName, std::string_view id);
    void RemoveContract(TypeKey contract, std::string_view id);
    void Keep(std::unique_ptr<IServicePlace> place);
    void Hold(LifetimeShare share) { _held.push_back(std::move(share)); }
    void* FindHere(const Request& request);
    void* FindService(const Request& request);
    void* GetService(const Request& request, std::string_view name, std::string_view requester);
    std::vector<void*> FindAll(TypeKey contract);
    void* InstanceOf(Binding& binding);
    void Close();

    std::string _name;
    Scope* _parent;
    LifetimeShare _parentMemory;
    CancellationSource _lifetime;
    Event<> _closing;
    std::vector<std::unique_ptr<Binding>> _bindings;
    std::vector<std::unique_ptr<IServicePlace>> _services; // in the order in which they were made
    std::vector<LifetimeShare> _held;
    std::vector<Scope*> _openChildren;
    bool _isClosed = false;
};

// Keeps a scope open. When it goes, the scope's token is cancelled and its services are disposed, the last
// made first; their memory goes when the last of their tasks has ended.
class [[nodiscard]] OpenScope {
public:
    OpenScope() = default;
    explicit OpenScope(Share<Scope> scope) : _scope(std::move(scope)) {}
    OpenScope(OpenScope&& other) noexcept : _scope(std::exchange(other._scope, nullptr)) {}
    OpenScope& operator=(OpenScope&& other) noexcept;
    ~OpenScope() { Close(); }

    void Close();
    Scope* operator->() const { return _scope.Get(); }
    Scope& operator*() const { return *_scope; }
    explicit operator bool() const { return bool(_scope); }

private:
    Share<Scope> _scope;
};

}
